import type {
  Account,
  AccountFollow,
  AttendeeLike,
  ContactMessage,
  Event,
  EventLike,
  Group,
  GroupFollow,
  Guest,
  Id,
  Membership,
  OptInRecord,
  OrganizerPost,
  ScannerPin,
  Series,
  TermsAcceptance,
  TicketType,
  TicketUnlock,
  ViewingTime,
  WaitlistEntry,
} from './records';
import { type Switches, sampleSwitches } from './switches';

/** Everything the server knows, in memory. Rules are functions of it; nothing here knows HTTP. */
export type World = ReturnType<typeof createEmptyWorld>;

export const createEmptyWorld = () => ({
  accounts: new Map<Id, Account>(),
  groups: new Map<Id, Group>(),
  memberships: [] as Membership[],
  events: new Map<Id, Event>(),
  ticketTypes: new Map<Id, TicketType>(),
  series: new Map<Id, Series>(),
  scannerPins: new Map<Id, ScannerPin>(),
  guests: [] as Guest[],
  ticketUnlocks: [] as TicketUnlock[],
  accountFollows: [] as AccountFollow[],
  groupFollows: [] as GroupFollow[],
  eventLikes: [] as EventLike[],
  attendeeLikes: [] as AttendeeLike[],
  waitlistEntries: new Map<Id, WaitlistEntry>(),
  organizerPosts: [] as OrganizerPost[],
  contactMessages: [] as ContactMessage[],
  termsAcceptances: [] as TermsAcceptance[],
  optIns: [] as OptInRecord[],
  viewingTimes: [] as ViewingTime[],
  switches: structuredClone(sampleSwitches) as Switches,
});
