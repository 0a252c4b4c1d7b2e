import { queryClient, type RouterOutputs } from '@/services/api/trpc';
import { shownIn } from '@/services/api/wishes';

export type ContactImportResult = RouterOutputs['social']['getAccountsFromContactImport'];

/** The key names no input: the address book is too large for one, and there is only one book. */
export const CONTACT_IMPORT_KEY = ['social.getAccountsFromContactImport'];

function mark(accountIds: string | string[], isFollowing: boolean) {
  const ids = new Set([accountIds].flat());
  return shownIn(CONTACT_IMPORT_KEY, ({ accounts }: ContactImportResult) => ({
    accounts: accounts.map((account) => (ids.has(account._id) ? { ...account, isFollowing } : account)),
  }));
}

const contactImport = {
  optimisticFollow: (ids: string | string[]) => mark(ids, true),
  optimisticUnfollow: (ids: string | string[]) => mark(ids, false),
  /** The list stays on the screen while it is asked for again. */
  reset: () => void queryClient.invalidateQueries({ queryKey: CONTACT_IMPORT_KEY }),
};

/** How a follow looks among the people found in the address book. */
export const useOptimisticUpdateGetAccountsFromContactImport = () => contactImport;
