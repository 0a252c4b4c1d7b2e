import { useEffect } from 'react';
import { alert } from '@/platform/dialogs/alert';
import { getSession, isPinAuth } from '../session/session';
import { readTokenClaims } from '../session/tokenClaims';
import { useLogoutOfTheApp } from '../session/useLogoutOfTheApp';
import { getErrorCode } from './errors';
import { queryClient } from './queryClient';

declare module '@tanstack/react-query' {
  interface Register {
    /** `handlesErrors`: the screen that asks deals with every error itself, also with a refused session. */
    queryMeta: { handlesErrors?: boolean };
    /** `endsRefusedSession`: the write has an `onError` of its own, and leaves a refused session to this hook. */
    mutationMeta: { endsRefusedSession?: boolean };
  }
}

/** The phone can't ask any more what has become of a sale. The server makes the order of a charged card by itself. */
const PIN_REMOVED =
  'The organizer has removed its code. If you have just charged a card, the organizer finds the sale among the orders.';
/** A phone in use gets its new token in time. */
const LEFT_UNUSED = 'It has not been used for weeks. Enter the code again to go on.';

function whyRefused(token: string) {
  const { exp = Infinity } = readTokenClaims(token) ?? {};
  return exp * 1000 <= Date.now() ? LEFT_UNUSED : PIN_REMOVED;
}

/** The server's "UNAUTHORIZED" ends the session, unless the call has an error handling of its own. */
export function useLogoutWhenRefused() {
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });

  useEffect(() => {
    const logOutWhenRefused = (error: unknown) => {
      if (getErrorCode(error) !== 'UNAUTHORIZED') return;
      const { auth, isEnding } = getSession();
      if (isPinAuth(auth) && !isEnding) alert('This phone has been signed out', whyRefused(auth.token));
      logoutOftheApp();
    };
    const stopQueries = queryClient.getQueryCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'error' || event.query.meta?.handlesErrors) return;
      logOutWhenRefused(event.action.error);
    });
    const stopMutations = queryClient.getMutationCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      const { onError, meta } = event.mutation.options;
      if (!onError || meta?.endsRefusedSession) logOutWhenRefused(event.action.error);
    });
    return () => {
      stopQueries();
      stopMutations();
    };
  }, [logoutOftheApp]);
}
