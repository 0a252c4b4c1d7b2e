import { settings } from '../device/settings';
import type { Push } from './pushes';
import { getPushTokens, onPushesAllowed } from './pushTokens.web';

const LOOK_EVERY_MS = 1000;

type Delivery = { push: Push; isTapped: boolean };
type Inbox = { deliveries: Delivery[]; mustRestart: boolean };

/** What has been sent to this browser; nothing if it doesn't allow pushes or the server has no push page. */
async function collect(isStarting: boolean): Promise<Inbox | undefined> {
  const tokens = await getPushTokens();
  if (!tokens) return undefined;
  const body = JSON.stringify({ deviceToken: tokens.deviceToken, isStarting });
  try {
    const response = await fetch(`${settings.apiUrl}/dev/push/collect`, { method: 'POST', body });
    return response.ok ? await response.json() : undefined;
  } catch {
    return { deliveries: [], mustRestart: false };
  }
}

/** Fetches what the local server's push page has sent to this browser, until the returned function is called. */
export function watchInbox(deliver: (delivery: Delivery) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWatching = true;

  async function look(isStarting = false) {
    const inbox = await collect(isStarting);
    if (!inbox) return;
    for (const delivery of inbox.deliveries) deliver(delivery);
    if (inbox.mustRestart) location.assign('/');
    else if (isWatching) timer = setTimeout(look, LOOK_EVERY_MS);
  }

  void look(true);
  const stopWaiting = onPushesAllowed(look);
  return () => {
    isWatching = false;
    clearTimeout(timer);
    stopWaiting();
  };
}
