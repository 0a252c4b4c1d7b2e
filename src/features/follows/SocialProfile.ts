/** An account or an organization as a row of a list, whichever list of the server it comes from. */
export interface SocialProfile {
  _id: string;
  name: string;
  avi: string;
  /** The username, or the slug of an organization. */
  handle: string;
  isFollowing: boolean;
  isPrivate: boolean;
  isVerified: boolean;
  /** Known of people found in the address book only. */
  numEventsAttended?: number;
  userSince?: Date;
}

/** Somebody of the address book who has no account. At least one of the two addresses is there. */
export type InvitableContact = { name: string; contact: { email?: string; phone?: string } };

/** Whom a press on "Follow All" follows. */
export const idsToFollow = (accounts: SocialProfile[]) =>
  accounts.flatMap(({ _id, isFollowing, isPrivate }) => (isFollowing || isPrivate ? [] : _id));
