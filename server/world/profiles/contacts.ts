import { newObjectId } from '@/domain';
import { follows } from '../accounts/follows';
import { hasBlocked, isVisibleTo, showsDetailsTo } from '../accounts/privacy';
import type { Account } from '../accounts/records';
import { countEventsAttended } from '../guests/guests';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';

type AddressBook = { emails: string[]; phoneNumbers: string[] };

/** The people of an address book who have signed up. The addresses are not kept. */
export function accountsInContacts(world: World, viewer: Account, { emails, phoneNumbers }: AddressBook) {
  // The app knows a contact by the address as it has sent it.
  const sentEmails = new Map(emails.map((email) => [email.trim().toLowerCase(), email]));
  const sentNumbers = new Set(phoneNumbers);
  const matchOf = ({ email, phone }: Account) =>
    (phone && sentNumbers.has(phone) && phone) || (email && sentEmails.get(email));

  return [...world.accounts.values()].flatMap((account) => {
    const matchedValue = matchOf(account);
    if (!matchedValue || account._id === viewer._id || !isVisibleTo(world, account, viewer)) return [];
    const { _id, firstName, lastName, username = '', avi } = account;
    return {
      _id,
      firstName,
      lastName,
      username,
      avi,
      matchedValue,
      isVerified: account.vexoVerified,
      isFollowing: follows(world, viewer._id, _id),
      isBlocked: hasBlocked(world, viewer._id, _id),
      profilePermissions: { isPublicProfile: account.profilePermissions.isPublicProfile },
      numEventsAttended: showsDetailsTo(account, viewer) ? countEventsAttended(world, _id) : undefined,
    };
  });
}

/** Inviting somebody again gives the same link. */
export function attributeSignup(world: World, inviterId: Id, { contact, source }: { contact: string; source: string }) {
  const known = world.signupAttributions.find((sent) => sent.inviterId === inviterId && sent.contact === contact);
  if (known) return known._id;
  const _id = newObjectId();
  world.signupAttributions.push({ _id, inviterId, contact, source, createdAt: now() });
  return _id;
}

/** A link counts for the first sign-up that comes through it. */
const openInvitation = (world: World, attributionId: string | null) =>
  world.signupAttributions.find(({ _id, invitedId }) => _id === attributionId && !invitedId);

export function inviterOf(world: World, attributionId: string | null) {
  const invitation = openInvitation(world, attributionId);
  return invitation && world.accounts.get(invitation.inviterId);
}

/** An unknown link is no reason to refuse anybody. */
export function creditSignup(world: World, attributionId: string | null, invitedId: Id) {
  const invitation = openInvitation(world, attributionId);
  if (invitation) invitation.invitedId = invitedId;
}
