import { settings } from '@/platform/device/settings';
import { leaveFromOutside } from '@/shell/navigation/askBeforeLeaving';

/** Hands a link to the router, and asks first if the app is open at something unfinished. */
export function redirectSystemPath({ path: link, initial }: { path: string; initial: boolean }) {
  const path = toPath(link);
  return initial ? path : new Promise<string>((open) => leaveFromOutside(() => open(path)));
}

/**
 * A link of the app's own scheme as a path. Of such a link the router would decode the query twice before reading it, and
 * so cut a value at its "&" and take its "+" for a blank.
 */
function toPath(link: string) {
  const start = `${settings.urlScheme}://`;
  // A development build starts with a link to its bundler, which the router knows and leaves alone.
  const isOfRouter = link.startsWith(`${start}expo-development-client`);
  return link.startsWith(start) && !isOfRouter ? link.slice(start.length).replace(/^\/*/, '/') : link;
}
