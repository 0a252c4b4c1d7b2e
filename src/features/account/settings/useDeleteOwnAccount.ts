import { queryClient, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { getSession } from '@/services/session/session';
import { useLogoutOfTheApp } from '@/services/session/useLogoutOfTheApp';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Deletes the account and logs out. */
export function useDeleteOwnAccount() {
  const { showFailure } = useToast();
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });
  const { mutate } = useWrite(
    trpc.accounts.deleteOwnAccount.mutationOptions({
      onSuccess: logoutOftheApp,
      onError: (error) => showFailure(error, 'Error deleting account'),
    }),
    { changes: 'nothing' },
  );

  // The alert can be open twice, and its second answer may come when the account is gone: that call would fail.
  return () => {
    const { auth, isEnding } = getSession();
    const isRunning = queryClient.isMutating({ mutationKey: trpc.accounts.deleteOwnAccount.mutationKey() }) > 0;
    if (auth && !isEnding && !isRunning) mutate();
  };
}
