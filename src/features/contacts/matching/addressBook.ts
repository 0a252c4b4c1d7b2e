import { fullName } from '@/domain/accounts/fullName';
import { dateFromObjectId } from '@/domain/ids';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import type { InvitableContact, SocialProfile } from '@/features/follows/SocialProfile';
import type { ContactImportResult } from '@/features/follows/useOptimisticUpdateGetAccountsFromContactImport';
import type { DeviceContact } from '@/platform/device/contacts';
import type { CleanedContactInfo } from './cleanContact';

export type CleanedContact = CleanedContactInfo & { name: string };
type ContactImportAccount = ContactImportResult['accounts'][number];

export const getName = ({ name, firstName, lastName }: Partial<DeviceContact>) =>
  name || (firstName && lastName ? `${firstName} ${lastName}` : 'No Name');

export const getCleanedContacts = (contacts: CleanedContact[]): CleanedContactInfo => ({
  emails: contacts.flatMap(({ emails }) => emails),
  phoneNumbers: contacts.flatMap(({ phoneNumbers }) => phoneNumbers),
});

export const accountToSocialProfile = (account: ContactImportAccount): SocialProfile => ({
  _id: account._id,
  name: fullName(account),
  avi: account.avi || DEFAULT_ACCOUNT_AVI,
  handle: account.username,
  isFollowing: account.isFollowing,
  isPrivate: !account.profilePermissions.isPublicProfile,
  isVerified: account.isVerified ?? false,
  numEventsAttended: account.numEventsAttended,
  userSince: dateFromObjectId(account._id),
});

/**
 * The addresses of people with an account, one's own among them, which the server leaves out of its answer. It names
 * one spelling of an address, and the address book may hold others.
 */
export const buildMatchedContactInfoLookup = (
  accounts: ContactImportAccount[] = [],
  own?: { email?: string | null; phone?: string | null },
) =>
  new Set(
    [...accounts.map(({ matchedValue }) => matchedValue), own?.email, own?.phone].flatMap(
      (address) => address?.toLowerCase() ?? [],
    ),
  );

const contactHasVexoAccount = ({ emails, phoneNumbers }: CleanedContactInfo, matched: Set<string>) =>
  [...emails, ...phoneNumbers].some((address) => matched.has(address.toLowerCase()));

/** Who is left to invite: everybody with an address, and without an account under any of them. */
export const removeContactsWithVexoAccounts = (contacts: CleanedContact[], matched: Set<string>): InvitableContact[] =>
  contacts
    .filter((contact) => !contactHasVexoAccount(contact, matched))
    .map(({ name, emails: [email], phoneNumbers: [phone] }) => ({ name, contact: { email, phone } }))
    .filter(({ contact }) => contact.email || contact.phone);

// `localeCompare` sets up a collator at every call, which is slow for thousands of contacts.
const collator = new Intl.Collator();
export const sortAlphabetically = (a: { name: string }, b: { name: string }) => collator.compare(a.name, b.name);
