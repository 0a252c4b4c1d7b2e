import type { Breadcrumb, ErrorEvent, TransactionEvent } from '@sentry/react-native';

// Each runtime has its own words for a request that never reached the server.
const fetchFailure = /^(Network request failed|Failed to fetch|Load failed|NetworkError when attempting to fetch)/;

/** Whether the request behind this error, or behind its cause, did not reach the server. */
export function isNetworkFailure(error: unknown): boolean {
  if (!(error instanceof Error)) return false;
  const { name, message, cause } = error;
  return (
    (name === 'TypeError' ? fetchFailure.test(message) : message.startsWith('fetch failed: ')) ||
    isNetworkFailure(cause)
  );
}

/** A copy without the session token that a sign-in link carries in its path. Looks `depth` levels deep. */
export function withoutMagicTokens<T>(value: T, depth: number): T {
  if (typeof value === 'string') return value.replace(/(\/magic\/)[^\s"'?#&]+/g, '$1…') as T;
  if (depth === 0 || typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((item) => withoutMagicTokens(item, depth - 1)) as T;
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [key, withoutMagicTokens(item, depth - 1)]),
  ) as T;
}

export const sentryFilters = {
  beforeSend: (event: ErrorEvent, hint: { originalException?: unknown }) =>
    isNetworkFailure(hint.originalException) ? null : withoutMagicTokens(event, 6),
  beforeSendTransaction: (event: TransactionEvent) => withoutMagicTokens(event, 6),
  // Native crashes take the breadcrumbs along without passing through beforeSend.
  beforeBreadcrumb: (breadcrumb: Breadcrumb) => withoutMagicTokens(breadcrumb, 3),
};
