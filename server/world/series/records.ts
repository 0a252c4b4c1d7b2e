import type { EventRecurrence } from '@/domain';
import type { Event, TicketType } from '../events/records';
import type { Id } from '../ids';
import type { Instant } from '../instants';

type SeriesStatus = 'live' | 'draft' | 'ended' | 'incomplete' | 'deleted';
export type SeriesModel = { event: Event; tickets: TicketType[] };
/** A multi-session event. Its dates are the events that carry its id. */
export type Series = {
  _id: Id;
  groupId: Id;
  url: string;
  hexUrl: string;
  status: SeriesStatus;
  name: string;
  description: string | null;
  flyer: string;
  timezone: string;
  /** When a new series gets its further dates. Until then it has the first one only. */
  fillsAt?: Instant;
  eventTemplate: {
    name: string;
    shortDescription: string | null;
    description: string | null;
    flyer: string;
    recurrence: EventRecurrence;
  };
  /** What new dates are made from, once a date has been edited. Until then it is the last one. */
  model?: SeriesModel;
};

export const seriesTables = () => ({
  series: new Map<Id, Series>(),
});
