import { assetUrl } from '../origins';

/** The table of event and series statuses that the server sends. */
export const EventStatus = { Live: 'live', Draft: 'draft', Ended: 'ended' } as const;
export type EventStatus = (typeof EventStatus)[keyof typeof EventStatus];

export const EVENT_LINEUP_DESCRIPTION_MAXLENGTH = 350;

/** How long after an event's end its tickets can still be sold at the door. */
export const ADDITIONAL_TIME_FOR_SELLING_AT_THE_DOOR = [4, 'hours'] as const;

export const RSVP_ERROR = { CLOSED: 'The event is no longer accepting RSVPs.' } as const;

/** Names that stand in for the guests of an event without any. */
export const DUMMY_ATTENDEES = [
  'Maya',
  'Jonah',
  'Priya',
  'Leo',
  'Zoe',
  'Mateo',
  'Amara',
  'Finn',
  'Lucía',
  'Kenji',
  'Nora',
  'Theo',
].map((firstName, index) => ({ firstName, avi: assetUrl(`/sample-guests/${index + 1}.jpg`) }));
