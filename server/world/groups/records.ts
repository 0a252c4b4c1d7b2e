import type { CurrencyCode, GroupLink, PermissionKey, TapToPayState, VexoRoleKey } from '@/domain';
import type { Id } from '../ids';

export type Group = {
  _id: Id;
  name: string;
  /** Empty for an organization without a page. */
  url: string;
  bio: string;
  aviLocation: string;
  header: string;
  verified: boolean;
  country: string;
  currency: CurrencyCode;
  tapToPayState: TapToPayState;
  instagram: string;
  twitter: string;
  /** A whole address, unlike the two handles. */
  linkedIn?: string;
  contactEmail: string;
  contactPhone?: string;
  /** The organization's texts come from this number, and without one from the platform's. */
  smsNumber?: string;
  website: string;
  links: GroupLink[];
  /** The organization's account at the payment provider. */
  connectId?: string;
  canAcceptPayments: boolean;
  canInitiatePayouts: boolean;
  /** The provider waits for details of the organization. */
  needsStripeOnboarding: boolean;
  displayAttendeeCount?: boolean;
};

export type MembershipRole = Exclude<VexoRoleKey, 'vexoadmin' | 'attendee'>;
export type Membership = {
  accountId: Id;
  groupId: Id;
  role: MembershipRole;
  isDefault: boolean;
  /** The role is for this event alone. There it holds over one for the whole organization. */
  eventId?: Id;
  /** Replaces the rights that come with the role. */
  keys?: PermissionKey[];
};

export type ScannerPin = { _id: Id; pin: string; groupId: Id; eventId: Id; sentTo: string[] };

type GroupFollow = { accountId: Id; groupId: Id };

export const groupTables = () => ({
  groups: new Map<Id, Group>(),
  memberships: [] as Membership[],
  scannerPins: new Map<Id, ScannerPin>(),
  groupFollows: [] as GroupFollow[],
});
