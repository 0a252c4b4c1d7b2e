import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { readContacts } from '@/platform/device/contacts';
import { getRegion } from '@/platform/device/locale';
import { happened } from '@/services/api/happened';
import { queryClient, type RouterOutputs, trpc, trpcClient } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';

export type ContactImportAccount = RouterOutputs['social']['getAccountsFromContactImport']['accounts'][number];

const contactImport = queryOptions({
  queryKey: trpc.social.getAccountsFromContactImport.mutationKey(),
  async queryFn() {
    // The rules of phone numbers are large, and few people come this far.
    const { getCleanedContacts } = await import('./getCleanedContacts');
    return trpcClient.social.getAccountsFromContactImport.mutate(getCleanedContacts(await readContacts(), getRegion()));
  },
});

/** The accounts of the people in the phone's address book, which must be open to the app. */
export const useAccountsInContacts = () => useQuery(contactImport);

/** The list shows the change at once, and asks anew when it is refused. */
function useFollowChange(action: 'follow' | 'unfollow') {
  const { showFailure } = useToast();
  return {
    onMutate({ accountId }: { accountId: string | string[] }) {
      const ids = [accountId].flat();
      const change = (account: ContactImportAccount) =>
        ids.includes(account._id) ? { ...account, isFollowing: action === 'follow' } : account;
      queryClient.setQueryData(contactImport.queryKey, (found) => found && { accounts: found.accounts.map(change) });
    },
    onSuccess: () => void happened('followsChanged'),
    onError(error: unknown) {
      showFailure(error, `Failed to ${action} account`);
      void queryClient.resetQueries({ queryKey: contactImport.queryKey });
    },
  };
}

export const useFollowAccount = () =>
  useMutation(trpc.social.account.followAccount.mutationOptions(useFollowChange('follow')));

export const useUnfollowAccount = () =>
  useMutation(trpc.social.account.unfollowAccount.mutationOptions(useFollowChange('unfollow')));
