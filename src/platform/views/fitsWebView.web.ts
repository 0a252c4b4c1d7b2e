import { getWebOrigins } from '@/domain/origins';

/** A browser's web view is a frame, which other companies' pages refuse. */
export function fitsWebView(address: string) {
  const { production, staging, development } = getWebOrigins();
  return [production, staging, development].some((origin) => address.startsWith(`${origin}/`));
}
