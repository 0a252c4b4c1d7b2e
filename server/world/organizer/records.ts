import type { Id } from '../ids';
import type { Instant } from '../instants';

/** A name at the door, which needs no ticket. */
export type PrivateGuest = {
  _id: Id;
  eventId: Id;
  name: string;
  additionalGuests?: number;
  isCheckedIn: boolean;
  /** The request that has added this guest, which may be repeated. */
  addedBy?: string;
  /** The device that has let them in. */
  checkedInBy?: string;
};

export type TrackingLink = {
  eventId: Id;
  /** In lower case. */
  value: string;
  /** "default" counts for all of the app's own surfaces. */
  type: 'custom' | 'host' | 'default' | 'textBlast';
  /** The host whose link it is. */
  accountId?: Id;
  clicks: number;
};

/** Opens one file of `checkoutFiles` for a short while. */
type FileLink = { key: string; expiresAt: Instant };

export const organizerTables = () => ({
  /** The newest first. */
  privateGuests: [] as PrivateGuest[],
  trackingLinks: [] as TrackingLink[],
  /** By event. */
  pageVisits: new Map<Id, number>(),
  fileLinks: new Map<string, FileLink>(),
});
