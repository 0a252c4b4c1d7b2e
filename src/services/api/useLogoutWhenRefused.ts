import { useEffect } from 'react';
import { alert } from '@/platform/dialogs/alert';
import { getSession, isPinAuth } from '../session/session';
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
const AFTER_A_SALE = 'If you have just charged a card, the organizer finds the sale among the orders.';

/** The server's "UNAUTHORIZED" ends the session, unless the call has an error handling of its own. */
export function useLogoutWhenRefused() {
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });

  useEffect(() => {
    const logOutWhenRefused = (error: unknown) => {
      if (getErrorCode(error) !== 'UNAUTHORIZED') return;
      const { auth, isEnding } = getSession();
      if (isPinAuth(auth) && !isEnding) alert('This phone has been signed out', AFTER_A_SALE);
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
