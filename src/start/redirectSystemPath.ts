import { settings } from '@/platform/device/settings';

/**
 * Hands a link of the app's own scheme to the router as a path. Of such a link it would decode the query twice before
 * reading it, and so cut a value at its "&" and take its "+" for a blank.
 */
export function redirectSystemPath({ path: link }: { path: string }) {
  const start = `${settings.urlScheme}://`;
  return link.startsWith(start) ? link.slice(start.length).replace(/^\/*/, '/') : link;
}
