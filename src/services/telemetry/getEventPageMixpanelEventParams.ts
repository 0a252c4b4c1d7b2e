/**
 * Sorts events by price: RSVP events are 'Free' without a price, a price of 0 or null means
 * 'Freemium', others are 'Paid'.
 */
export type EventPrice = { isRSVPEvent: boolean; minTicketPrice?: number | null };

/** What analytics learns of an event's price. */
export function getEventPageMixpanelEventParams({ isRSVPEvent, minTicketPrice }: EventPrice) {
  if (isRSVPEvent) return { costStructure: 'Free', minTicketPrice: undefined };
  return { costStructure: minTicketPrice ? 'Paid' : 'Freemium', minTicketPrice };
}
