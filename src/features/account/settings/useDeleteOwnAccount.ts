import { getErrorCode } from '@/services/api/errors';
import { queryClient, trpc, trpcClient } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { getSession } from '@/services/session/session';
import { useLogoutOfTheApp } from '@/services/session/useLogoutOfTheApp';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** The server refuses the session of a deleted account, which tells that a deletion without an answer was done. */
const isDeleted = () =>
  trpcClient.accounts.getAccount.query().then(
    () => undefined,
    (error) => (getErrorCode(error) === 'UNAUTHORIZED' ? { success: true } : undefined),
  );

/** Deletes the account and logs out. */
export function useDeleteOwnAccount() {
  const { showFailure } = useToast();
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });
  const { mutate } = useWrite(
    trpc.accounts.deleteOwnAccount.mutationOptions({
      meta: { endsRefusedSession: true },
      onSuccess: logoutOftheApp,
      onError: (error) => showFailure(error, 'Error deleting account'),
    }),
    { changes: 'nothing', wasDone: isDeleted },
  );

  // The alert can be open twice, and its second answer may come when the account is gone: that call would fail.
  return () => {
    const { auth, isEnding } = getSession();
    const isRunning = queryClient.isMutating({ mutationKey: trpc.accounts.deleteOwnAccount.mutationKey() }) > 0;
    if (auth && !isEnding && !isRunning) mutate();
  };
}
