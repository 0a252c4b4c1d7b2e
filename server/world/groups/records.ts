import type { CurrencyCode, TapToPayState, VexoRoleKey } from '@/domain';
import type { Id } from '../ids';

export type Group = {
  _id: Id;
  name: string;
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
  contactEmail: string;
};

export type MembershipRole = Exclude<VexoRoleKey, 'vexoadmin' | 'attendee'>;
export type Membership = { accountId: Id; groupId: Id; role: MembershipRole; isDefault: boolean };

export type ScannerPin = { _id: Id; pin: string; groupId: Id; eventId: Id };

export type GroupFollow = { accountId: Id; groupId: Id };

export const groupTables = () => ({
  groups: new Map<Id, Group>(),
  memberships: [] as Membership[],
  scannerPins: new Map<Id, ScannerPin>(),
  groupFollows: [] as GroupFollow[],
});
