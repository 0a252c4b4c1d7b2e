import type { InvitableContact, SocialProfile } from '@/features/follows/SocialProfile';
import { useSession } from '@/services/session/SessionContext';
import {
  accountToSocialProfile,
  buildMatchedContactInfoLookup,
  getCleanedContacts,
  removeContactsWithVexoAccounts,
  sortAlphabetically,
} from './matching/addressBook';
import { useGetAccountsFromContactImportQuery } from './matching/useGetAccountsFromContactImportQuery';
import { useGetContacts } from './matching/useGetContacts';

export type ContactsDataState = {
  isLoading: boolean;
  isError: boolean;
  error?: unknown;
  /** Tries again what has failed. */
  getAccounts: () => void;
} & (
  | { isSuccess: true; accounts: SocialProfile[]; contacts: InvitableContact[] }
  | { isSuccess: false; accounts?: undefined; contacts?: undefined }
);

/** The address book in two lists: who has an account, and who can be invited. The permission is the caller's care. */
export function useContactsData({ enabled = true } = {}): ContactsDataState {
  const { auth } = useSession();
  const device = useGetContacts(enabled);
  const book = enabled ? device.data : undefined;
  const matching = useGetAccountsFromContactImportQuery(auth && book ? getCleanedContacts(book) : undefined);
  const found = matching.data?.accounts;

  // Whom one has blocked is neither to follow nor to invite.
  const accounts = found?.filter(({ isBlocked }) => !isBlocked).map(accountToSocialProfile);
  const contacts =
    book &&
    found &&
    removeContactsWithVexoAccounts(book, buildMatchedContactInfoLookup(found)).sort(sortAlphabetically);

  const getAccounts = () => void (book ? matching.refetch() : device.refetch());
  if (accounts && contacts)
    return { isSuccess: true, isLoading: false, isError: false, accounts, contacts, getAccounts };
  const error = matching.error ?? device.error ?? undefined;
  return { isSuccess: false, isLoading: !error, isError: !!error, error, getAccounts };
}
