import { useMutation } from '@tanstack/react-query';
import { queryClient, trpc } from '@/services/api/trpc';
import { getSession } from '@/services/session/session';
import { useLogoutOfTheApp } from '@/services/session/useLogoutOfTheApp';
import { useToast } from '@/ui/foundation/overlays/Toast';

/** Deletes the account and logs out. */
export function useDeleteOwnAccount() {
  const { showFailure } = useToast();
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });
  const { mutate } = useMutation(
    trpc.accounts.deleteOwnAccount.mutationOptions({
      meta: { endsRefusedSession: true },
      onSuccess: logoutOftheApp,
      onError: (error) => showFailure(error, 'Error deleting account'),
    }),
  );

  // A second alert may be answered at any time, also after the screen has gone: it would fail for a deleted account.
  return () => {
    const { auth, isEnding } = getSession();
    const isRunning = queryClient.isMutating({ mutationKey: trpc.accounts.deleteOwnAccount.mutationKey() }) > 0;
    if (auth && !isEnding && !isRunning) mutate();
  };
}
