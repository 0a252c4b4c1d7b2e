import { alertQueue } from '../dialogs/alertQueue';

let ask: (() => void) | undefined;
let isReturning = false;
let isRoutersStep = false;

/** Listens as soon as this file loads: a browser calls listeners in their order, and the router's would be first. */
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

// Once the app has left a page, the router goes back too. Its step looks like a press on Back, so it is marked here.
const { history: browserHistory } = globalThis;
if (browserHistory) {
  const go = browserHistory.go.bind(browserHistory);
  browserHistory.go = (delta) => {
    isRoutersStep = true;
    go(delta);
  };
}

/** Whether something is unfinished on the page that is shown. */
export const isPageGuarded = () => !!ask;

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
