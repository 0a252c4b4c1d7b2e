import type { QueryClient } from '@tanstack/react-query';
import { forgetAnswers } from '../api/queryClient';
import { trpcClient } from '../api/trpc';
import { useMainRoute } from '../navigation/useMainRoute';
import { useSafeRouter } from '../navigation/useSafeRouter';
import { useShownReceipt } from '../navigation/useShownReceipt';
import { settleWithin } from '../settleWithin';
import { clearAuthFromStore } from './authStorage';
import { useHasUsedAppBeforeContext } from './HasUsedAppBefore';
import { getSession, setAuth, updateSession } from './session';

const SERVER_TIMEOUT_MS = 5000;

/** Several calls may find the session refused at the same time: they share one logout. */
let isRunning = false;

export function useLogoutOfTheApp({ trpcQueryClient }: { trpcQueryClient: QueryClient }) {
  const router = useSafeRouter();
  const shownReceipt = useShownReceipt();
  const { mainRoute, welcomeRoute } = useMainRoute();
  const { hasUsedAppBefore } = useHasUsedAppBeforeContext();

  async function logOut() {
    const { generation } = getSession();
    const hasSignedInAgain = () => getSession().generation !== generation;

    updateSession({ isEnding: true });
    await settleWithin(SERVER_TIMEOUT_MS, trpcClient.auth.logout.mutate());
    if (hasSignedInAgain()) return;
    await clearAuthFromStore();
    if (hasSignedInAgain()) return;

    setAuth(null);
    updateSession({ iterableSession: undefined });
    forgetAnswers(trpcQueryClient);
    // Who has just paid signs in again there, and finds the tickets.
    if (shownReceipt()) return;
    if (router.canDismiss()) router.dismissAll();
    router.replace(hasUsedAppBefore ? mainRoute : welcomeRoute);
  }

  return {
    logoutOftheApp() {
      if (isRunning) return;
      isRunning = true;
      logOut().finally(() => {
        isRunning = false;
      });
    },
  };
}
