import type { QueryClient } from '@tanstack/react-query';
import { getErrorCode } from '../api/errors';
import { forgetAnswers } from '../api/forgetAnswers';
import { trpcClient } from '../api/trpc';
import { useMainRoute } from '../navigation/useMainRoute';
import { useSafeRouter } from '../navigation/useSafeRouter';
import { useShownReceipt } from '../navigation/useShownReceipt';
import { settleWithin } from '../settleWithin';
import { clearAuthFromStore, identityOf } from './authStorage';
import { useHasUsedAppBeforeContext } from './HasUsedAppBefore';
import { getSession, setAuth, updateSession } from './session';

/** By then a write without an answer has been told of as a failure. */
const WRITES_TIMEOUT_MS = 12_000;
const SERVER_TIMEOUT_MS = 5000;
const AFTER_SILENCE_MS = 500;

/** What was pressed before the logout, such as a check-in, still belongs to this session. */
function endOfWrites(client: QueryClient) {
  return new Promise<void>((resolve) => {
    const look = () => {
      if (client.isMutating()) return;
      stop();
      resolve();
    };
    const stop = client.getMutationCache().subscribe(look);
    look();
  });
}

/** Several calls may find the session refused at the same time: they share one logout. */
let isRunning = false;

export function useLogoutOfTheApp({ trpcQueryClient }: { trpcQueryClient: QueryClient }) {
  const router = useSafeRouter();
  const shownReceipt = useShownReceipt();
  const { mainRoute, welcomeRoute } = useMainRoute();
  const { hasUsedAppBefore } = useHasUsedAppBeforeContext();

  async function logOut() {
    const { auth, generation } = getSession();
    const hasSignedInAgain = () => getSession().generation !== generation;

    updateSession({ isEnding: true });
    const startedAt = performance.now();
    await settleWithin(WRITES_TIMEOUT_MS, endOfWrites(trpcQueryClient));
    if (hasSignedInAgain()) return;
    const wasSilent = performance.now() - startedAt >= SERVER_TIMEOUT_MS;
    const ending = trpcClient.auth.logout.mutate().then(
      () => false,
      (error) => getErrorCode(error) === 'UNAUTHORIZED',
    );
    const wasOver = await settleWithin(wasSilent ? AFTER_SILENCE_MS : SERVER_TIMEOUT_MS, ending);
    if (hasSignedInAgain()) return;
    // If the session had ended before, the stored one may be a newer sign-in of the same person: that one stays.
    await clearAuthFromStore((stored) =>
      wasOver ? stored.token === auth?.token : !!auth && identityOf(stored) === identityOf(auth),
    );
    if (hasSignedInAgain()) return;

    setAuth(null);
    updateSession({ iterableSession: undefined });
    forgetAnswers(trpcQueryClient);
    // A receipt stays open: who has just paid signs in again there, and finds the tickets.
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
