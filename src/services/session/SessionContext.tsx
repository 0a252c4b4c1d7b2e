import { createContext, type PropsWithChildren, useContext, useEffect, useSyncExternalStore } from 'react';
import { useAppsFlyer } from '../telemetry/AppsFlyerProvider';
import {
  accountIdOf,
  getSession,
  type IterableSession,
  isAccountAuth,
  isPinAuth,
  loadSession,
  setAuth,
  subscribeToSession,
  updateSession,
} from './session';
import { readTokenClaims } from './tokenClaims';

export { isAccountAuth, isPinAuth };

const operations = {
  isAccountAuth,
  isPinAuth,
  setAuth,
  setIterableSession: (iterableSession: IterableSession | undefined) => updateSession({ iterableSession }),
  setDevApiUrl: (devApiUrl: string | undefined) => updateSession({ devApiUrl }),
};

/** The session as it stands. The stored one is read at the first use. */
function useAuthSecureStore() {
  useEffect(() => void loadSession(), []);
  return useSyncExternalStore(subscribeToSession, getSession);
}

function useSessionValue() {
  const { auth, isLoading, iterableSession, devApiUrl } = useAuthSecureStore();
  return {
    auth,
    isLoading,
    iterableSession,
    devApiUrl,
    isAccountSession: isAccountAuth(auth),
    isTicketScannerSession: isPinAuth(auth),
    isImpersonationSession: isImpersonated(auth?.token),
    ...operations,
  };
}

function isImpersonated(token = '') {
  const claims = readTokenClaims(token);
  return claims?.type === 'account' && !!claims.payload?.operator;
}

const SessionContext = createContext<ReturnType<typeof useSessionValue> | null>(null);

export function AuthProvider({ children }: PropsWithChildren) {
  const session = useSessionValue();
  const appsFlyer = useAppsFlyer();
  const accountId = accountIdOf(session.auth);

  useEffect(() => {
    if (accountId) appsFlyer?.setCustomerUserId(accountId);
  }, [accountId, appsFlyer]);

  return <SessionContext value={session}>{children}</SessionContext>;
}

/** Who uses the app: nobody, an account, or door staff. */
export function useSession() {
  const session = useContext(SessionContext);
  if (!session) throw new Error('SessionContext must be provided');
  return session;
}
