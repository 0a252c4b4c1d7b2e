import type { Breadcrumb, ErrorEvent, TransactionEvent } from '@sentry/react-native';
import { withoutSecretPaths } from './withoutSecrets';

// Each runtime has its own words for a request that never reached the server.
const fetchFailure = /^(Network request failed|Failed to fetch|Load failed|NetworkError when attempting to fetch)/;

/** Whether the request behind this error, or behind its cause, did not reach the server. */
function isNetworkFailure(error: unknown): boolean {
  if (!(error instanceof Error)) return false;
  const { name, message, cause } = error;
  const isFailure = name === 'TypeError' ? fetchFailure.test(message) : message.startsWith('fetch failed: ');
  return isFailure || isNetworkFailure(cause);
}

export const sentryFilters = {
  beforeSend: (event: ErrorEvent, { originalException }: { originalException?: unknown }) =>
    isNetworkFailure(originalException) ? null : withoutSecretPaths(event, 6),
  beforeSendTransaction: (event: TransactionEvent) => withoutSecretPaths(event, 6),
  // Native crashes take the breadcrumbs along without passing through beforeSend.
  beforeBreadcrumb: (breadcrumb: Breadcrumb) => withoutSecretPaths(breadcrumb, 3),
};
