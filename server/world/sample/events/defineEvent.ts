import { blankEvent } from '../../events/newEvent';
import type { Event, LineupEntry, TicketType } from '../../events/records';
import { newTicket } from '../../events/ticketTypes';
import { NEW_YORK } from '../dates';
import { sampleId } from '../ids';
import { harbourNights } from '../organizations';
import { flyerOf } from '../pictures';

type Facts = Pick<Event, 'name' | 'startUtc' | 'endUtc'> &
  Partial<Omit<Event, 'lineup'>> & { lineup?: Omit<LineupEntry, 'id'>[] };
type TicketFacts = Pick<TicketType, 'name' | 'price'> & Partial<TicketType>;

export type SampleEvent = { event: Event; tickets: TicketType[] };

const ticket = (event: Event, facts: TicketFacts): TicketType => ({
  ...newTicket(event._id, sampleId('ticket', `${event.url} ${facts.name}`)),
  isHidden: !!facts.password,
  seriesTicketId: event.seriesId && sampleId('ticket', `${event.seriesId} ${facts.name}`),
  ...facts,
});

/** An ordinary event, with the facts that make this one special. */
export function defineEvent(
  url: string,
  { tickets, lineup = [], ...facts }: Facts & { tickets: TicketFacts[] },
): SampleEvent {
  const event: Event = {
    _id: sampleId('event', url),
    groupId: harbourNights._id,
    url,
    hexUrl: sampleId('short link', url).slice(-8),
    status: 'live',
    ...blankEvent(NEW_YORK),
    ...flyerOf(url),
    lineup: lineup.map((act) => ({ id: sampleId('act', `${url} ${act.name}`), ...act })),
    ...facts,
  };
  return { event, tickets: tickets.map((facts) => ticket(event, facts)) };
}
