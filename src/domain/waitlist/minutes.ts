export const DEFAULT_MINS_TO_ACCEPT_OFFER = 30;
/** Time for an offer that is accepted in its last second to arrive. The server alone adds it. */
export const EXTRA_OFFER_EXPIRY_MINS = 2;
export const DEFAULT_MINS_BEFORE_EVENT_TO_STOP_JOINING_WAITLIST = 60;
export const DEFAULT_MINS_BEFORE_EVENT_TO_STOP_OFFERING_TO_WAITLIST = 0;
export const DEFAULT_MINS_BEFORE_EVENT_TO_STOP_RETURNS = 30;

export const DEFAULT_TICKET_WAITLIST_METADATA = { enabled: false, minsToAcceptOffer: DEFAULT_MINS_TO_ACCEPT_OFFER };
