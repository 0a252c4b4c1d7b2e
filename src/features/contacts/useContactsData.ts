import { skipToken, useQuery } from '@tanstack/react-query';
import { hasEveryWord } from '@/domain/text';
import type { InvitableContact, SocialProfile } from '@/features/follows/SocialProfile';
import { CONTACT_IMPORT_KEY } from '@/features/follows/useOptimisticUpdateGetAccountsFromContactImport';
import { readContacts } from '@/platform/device/contacts';
import { getRegion } from '@/platform/device/locale';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { trpcClient } from '@/services/api/trpc';
import { useSession } from '@/services/session/SessionContext';
import { accountIdOf } from '@/services/session/session';
import {
  accountToSocialProfile,
  buildMatchedContactInfoLookup,
  type CleanedContact,
  getCleanedContacts,
  getName,
  removeContactsWithVexoAccounts,
  sortAlphabetically,
} from './matching/addressBook';
import type { CleanedContactInfo } from './matching/cleanContact';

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
  const own = useGetAccount({ enabled: enabled && auth?.type === 'account' }).data?.account;

  // Whom one has blocked is neither to follow nor to invite, nor is oneself.
  const accounts = found
    ?.filter(({ _id, isBlocked }) => !isBlocked && _id !== accountIdOf(auth))
    .map(accountToSocialProfile);
  const contacts =
    book &&
    found &&
    removeContactsWithVexoAccounts(book, buildMatchedContactInfoLookup(found, own)).sort(sortAlphabetically);

  const getAccounts = () => void (book ? matching.refetch() : device.refetch());
  if (accounts && contacts)
    return { isSuccess: true, isLoading: false, isError: false, accounts, contacts, getAccounts };
  const error = matching.error ?? device.error ?? undefined;
  return { isSuccess: false, isLoading: !error, isError: !!error, error, getAccounts };
}

/** The phone's address book, which must be open to the app. */
const useGetContacts = (enabled = true) =>
  useQuery({ queryKey: ['contacts'], queryFn: readAddressBook, retry: false, enabled });

const CONTACTS_AT_A_TIME = 200;

async function readAddressBook() {
  // The rules of phone numbers are large, and few people come this far. So they load here.
  const [{ cleanContact }, contacts] = await Promise.all([import('./matching/cleanContact'), readContacts()]);
  const region = getRegion();
  const cleaned: CleanedContact[] = [];
  for (const contact of contacts) {
    cleaned.push({ name: getName(contact), ...cleanContact(contact, region) });
    // Reading thousands of numbers takes seconds, in which the screen must go on.
    if (cleaned.length % CONTACTS_AT_A_TIME === 0) await new Promise((resume) => setTimeout(resume));
  }
  return cleaned;
}

/** The server offers the matching as a mutation. Held as a query, its answer serves every screen. */
const useGetAccountsFromContactImportQuery = (addresses: CleanedContactInfo | undefined) =>
  useQuery({
    queryKey: CONTACT_IMPORT_KEY,
    queryFn: addresses ? () => trpcClient.social.getAccountsFromContactImport.mutate(addresses) : skipToken,
  });

export function useGetContactsList(search: string): ContactsDataState {
  const state = useContactsData();
  if (!state.isSuccess) return state;
  return {
    ...state,
    accounts: filterBySearch(state.accounts, search),
    contacts: filterBySearch(state.contacts, search),
  };
}

export const filterBySearch = <Item extends { name: string }>(items: Item[], search?: string) =>
  search ? items.filter(({ name }) => hasEveryWord(name, search)) : items;
