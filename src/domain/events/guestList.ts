/** The fewest sold tickets for which the guest list is shown. */
export const GUESTLIST_DISPLAY_THRESHOLD = 6;

/** Until the number of sold tickets is known, the organizer's setting alone decides. */
export const shouldShowGuestList = (isEnabled: boolean, ticketsSold?: number) =>
  isEnabled && (ticketsSold === undefined || ticketsSold >= GUESTLIST_DISPLAY_THRESHOLD);
