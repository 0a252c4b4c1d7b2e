/*
 * Renders its children unchanged and, as a side effect, mirrors the session into the crash
 * reporter. The hook reads the session, asks for account data only when an account is signed in,
 * and hands both to `reportUser`, which turns them into the reporter's user, tags and details.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { useGetAccount } from '../api/data/useGetAccount';
import type { SessionAuth } from '../session/authStorage';
import { useSession } from '../session/SessionContext';
import { describeUser, type ReportedAccount } from './describeUser';
import { callSentry, captureException } from './sentry';

export function SentryEnhancedProvider({ children }: PropsWithChildren) {
  useEnhancedSentryUser();
  return children;
}

/** Keeps the crash reporter's user in step with the session, so that every report says who was signed in and how. */
function useEnhancedSentryUser() {
  const { auth, isLoading, isAccountSession } = useSession();
  const { data } = useGetAccount({ enabled: isAccountSession && !isLoading });
  // Data that the query may still hold is ignored unless the session belongs to an account.
  const account = isAccountSession ? data?.account : undefined;

  useEffect(() => {
    // While the session loads, whatever user was set before stays.
    if (isLoading) return;
    try {
      reportUser(auth, account);
    } catch (error) {
      // `callSentry` catches its own failures, so what arrives here was thrown by `describeUser`.
      console.warn('[useEnhancedSentryUser] Failed to set Sentry context:', error);
      captureException(error, {
        level: 'warning',
        tags: { component: 'useEnhancedSentryUser', error_type: 'sentry_context_setup' },
        extra: { authType: auth?.type, hasAccountData: !!account },
      });
    }
  }, [auth, isLoading, account]);
}

function reportUser(auth: SessionAuth | null, account?: ReportedAccount | null) {
  if (!auth) return callSentry((sentry) => sentry.setUser(null));
  const { user, tags, details } = describeUser(auth, account);
  callSentry((sentry) => {
    sentry.setUser(user);
    sentry.setTags(tags);
    if (details) sentry.setContext('user_details', details);
  });
}
