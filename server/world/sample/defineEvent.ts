import { DEFAULT_EVENT_PAGE_TITLE_FONT } from '@/domain';
import { STANDARD_FEES } from '../events/prices';
import type { Event, TicketType } from '../events/records';
import { newTicket } from '../events/ticketTypes';
import { NEW_YORK } from './dates';
import { flyerOf } from './flyerOf';
import { sampleId } from './ids';
import { harbourNights } from './organizations';

type Facts = Pick<Event, 'name' | 'startUtc' | 'endUtc'> & Partial<Event>;
type TicketFacts = Pick<TicketType, 'name' | 'price'> & Partial<TicketType>;

export type SampleEvent = { event: Event; tickets: TicketType[] };

const ticket = (event: Event, facts: TicketFacts): TicketType => ({
  ...newTicket(event._id, sampleId('ticket', `${event.url} ${facts.name}`)),
  isHidden: !!facts.password,
  ...facts,
});

/** An ordinary event, with the facts that make this one special. */
export function defineEvent(url: string, { tickets, ...facts }: Facts & { tickets: TicketFacts[] }): SampleEvent {
  const event: Event = {
    _id: sampleId('event', url),
    groupId: harbourNights._id,
    url,
    hexUrl: sampleId('short link', url).slice(-8),
    status: 'live',
    shortDescription: null,
    description: null,
    timezone: NEW_YORK,
    displayEndTime: true,
    venue: null,
    location: null,
    isLocationHiddenUntilEventDate: false,
    ...flyerOf(url),
    setFlyerToCover: false,
    accentColor: '#FFFFFF',
    applyAccentColorToBackground: false,
    lightmode: false,
    eventTitleFont: DEFAULT_EVENT_PAGE_TITLE_FONT,
    youtubeLink: null,
    song: null,
    performanceCategory: '',
    lineup: [],
    passwordEnabled: false,
    password: '',
    isRSVPEvent: false,
    isApprovalOnlyRSVPEvent: false,
    guestlistEnabled: true,
    attendanceDisplayDisabled: false,
    enableEventActivity: false,
    displayOnThirdPartySites: true,
    displayGroupName: null,
    displayGroupImage: null,
    questions: [],
    fees: STANDARD_FEES,
    salesTaxPercent: 0,
    paymentPlansEnabled: false,
    affirmEnabled: false,
    parentCategory: 'Nightlife',
    subCategory: 'Party',
    ...facts,
  };
  return { event, tickets: tickets.map((facts) => ticket(event, facts)) };
}
