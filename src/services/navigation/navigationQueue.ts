type Action = () => void;

const MAX_LENGTH = 10;
const TIMEOUT_MS = 5000;

/** Holds one component's navigation until there is a navigator. */
export function createNavigationQueue() {
  let isOpen = false;
  let waiting: Action[] = [];
  let timeout: ReturnType<typeof setTimeout> | undefined;

  function drop() {
    clearTimeout(timeout);
    timeout = undefined;
    waiting = [];
  }

  return {
    run(description: string, action: Action) {
      if (isOpen) return attempt(action, `Navigation failed for ${description}:`);
      if (waiting.length >= MAX_LENGTH) {
        console.warn(`[SafeRouter] Navigation queue full, dropping ${description}`);
        return;
      }
      waiting.push(action);
      timeout ??= setTimeout(() => {
        console.error('[SafeRouter] Navigation queue timeout - clearing queue');
        drop();
      }, TIMEOUT_MS);
    },
    open() {
      isOpen = true;
      const actions = waiting;
      drop();
      for (const action of actions) attempt(action, 'Navigation action failed:');
    },
    drop,
  };
}

function attempt(action: Action, failure: string) {
  try {
    action();
  } catch (error) {
    console.error(`[SafeRouter] ${failure}`, error);
  }
}
