import type { Push } from './pushes';
import { watchInbox } from './standInInbox.web';

type Listener = (push: Push) => void;

const receivers = new Set<Listener>();
const openers = new Set<Listener>();
let startedBy: Push | undefined;

/** No push service reaches a browser. Tests and the local server's push page play its part with these. */
export const standInPushes = {
  receive(push: Push) {
    for (const listener of receivers) listener(push);
  },
  /** Before the app listens, this is the push that starts it. */
  open(push: Push) {
    if (openers.size === 0) startedBy = push;
    for (const listener of openers) listener(push);
  },
};

export function onPushReceived(listener: Listener) {
  receivers.add(listener);
  const stopWatching = watchInbox(({ push, isTapped }) => standInPushes[isTapped ? 'open' : 'receive'](push));
  return () => {
    receivers.delete(listener);
    stopWatching();
  };
}

export function onPushOpened(listener: Listener) {
  openers.add(listener);
  if (startedBy) listener(startedBy);
  startedBy = undefined;
  return () => void openers.delete(listener);
}
