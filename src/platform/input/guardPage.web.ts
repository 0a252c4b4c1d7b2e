import { alertQueue } from '../dialogs/alertQueue';

let ask: (() => void) | undefined;
let isReturning = false;
let isRoutersStep = false;

/** Listens from the start: a browser tells its window's listeners in their order, and the router would be first. */
function stay(event: PopStateEvent) {
  const isAllowed = isRoutersStep || (!ask && !isReturning);
  isRoutersStep = false;
  if (isAllowed) return;
  event.stopImmediatePropagation();
  isReturning = !isReturning;
  if (!isReturning) return;
  history.forward();
  // The question may be on the screen already.
  if (!alertQueue.current()) ask?.();
}
globalThis.addEventListener?.('popstate', stay);

// The router goes back in the browser's history only after the app has left the page. No event tells the two apart.
const { history: browserHistory } = globalThis;
if (browserHistory) {
  const go = browserHistory.go.bind(browserHistory);
  browserHistory.go = (delta) => {
    isRoutersStep = true;
    go(delta);
  };
}

const warn = (event: BeforeUnloadEvent) => event.preventDefault();

/**
 * Keeps a browser's Back button from leaving the page, and calls `onBack` in its place. Of a reload or a closed tab only
 * the browser itself may ask. Ends with the returned function.
 */
export function guardPage(onBack: () => void) {
  ask = onBack;
  globalThis.addEventListener?.('beforeunload', warn);
  return () => {
    if (ask === onBack) ask = undefined;
    globalThis.removeEventListener?.('beforeunload', warn);
  };
}
