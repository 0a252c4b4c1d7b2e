import { useEffect } from 'react';
import { alert } from '@/platform/dialogs/alert';
import { getSession, isPinAuth } from '../session/session';
import { useLogoutOfTheApp } from '../session/useLogoutOfTheApp';
import { getErrorCode } from './errors';
import { queryClient } from './queryClient';

declare module '@tanstack/react-query' {
  interface Register {
    /** `handlesErrors`: the screen that asks deals with every error itself, as a write does with an `onError`. */
    queryMeta: { handlesErrors?: boolean };
  }
}

/** The phone can't ask any more what has become of a sale. The server makes the order of a charged card by itself. */
const AFTER_A_SALE = 'If you have just charged a card, the organizer finds the sale among the orders.';

/**
 * The server's "UNAUTHORIZED" ends the session, whatever else the call does about it. A visitor has none to lose, so a
 * call with an error handling of its own is left to that: a wrong PIN is a message.
 */
export function useLogoutWhenRefused() {
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });

  useEffect(() => {
    const logOutWhenRefused = (error: unknown, isHandled: boolean) => {
      const { auth, isEnding } = getSession();
      if (getErrorCode(error) !== 'UNAUTHORIZED' || (isHandled && !auth)) return;
      if (isPinAuth(auth) && !isEnding) alert('This phone has been signed out', AFTER_A_SALE);
      logoutOftheApp();
    };
    const stopQueries = queryClient.getQueryCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      logOutWhenRefused(event.action.error, !!event.query.meta?.handlesErrors);
    });
    const stopMutations = queryClient.getMutationCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      logOutWhenRefused(event.action.error, !!event.mutation.options.onError);
    });
    return () => {
      stopQueries();
      stopMutations();
    };
  }, [logoutOftheApp]);
}
