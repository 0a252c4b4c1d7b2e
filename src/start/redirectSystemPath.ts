import { settings } from '@/platform/device/settings';

/**
 * Hands a link of the app's own scheme to the router as a path. Of such a link it would decode the query twice before
 * reading it, and so cut a value at its "&" and take its "+" for a blank.
 */
export function redirectSystemPath({ path: link }: { path: string }) {
  const start = `${settings.urlScheme}://`;
  // A development build starts with a link to its bundler, which the router knows and leaves alone.
  const isOfRouter = link.startsWith(`${start}expo-development-client`);
  return link.startsWith(start) && !isOfRouter ? link.slice(start.length).replace(/^\/*/, '/') : link;
}
