import { queryClient, type RouterOutputs } from '@/services/api/trpc';
import { writeHeld } from '@/services/api/writeHeld';

export type ContactImportResult = RouterOutputs['social']['getAccountsFromContactImport'];

/** The key names no input: the address book is too large for one, and there is only one book. */
export const CONTACT_IMPORT_KEY = ['social.getAccountsFromContactImport'];

function mark(ids: string | string[], isFollowing: boolean) {
  const query = queryClient.getQueryCache().find<ContactImportResult>({ queryKey: CONTACT_IMPORT_KEY });
  if (!query?.state.data) return;
  const marked = new Set([ids].flat());
  writeHeld(query, {
    accounts: query.state.data.accounts.map((account) =>
      marked.has(account._id) ? { ...account, isFollowing } : account,
    ),
  });
}

const contactImport = {
  optimisticFollow: (ids: string | string[]) => mark(ids, true),
  optimisticUnfollow: (ids: string | string[]) => mark(ids, false),
  /** The list stays on the screen while it is asked for again. */
  reset: () => void queryClient.invalidateQueries({ queryKey: CONTACT_IMPORT_KEY }),
};

/** Keeps the people found in the address book in step with a follow, ahead of the server's answer. */
export const useOptimisticUpdateGetAccountsFromContactImport = () => contactImport;
