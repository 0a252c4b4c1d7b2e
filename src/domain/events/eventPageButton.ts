type EventPageButtonAction =
  'no-action' | 'cancel-rsvp' | 'request-to-attend' | 'rsvp' | 'join-waitlist' | 'get-tickets';

/** The main button of the event page. */
export type EventPageButtonInfo = {
  enabled: boolean;
  text: string;
  action: EventPageButtonAction;
  /** Whether the page shows the field for a ticket password. */
  shouldShowPasswordInput: boolean;
  /** The title of the sign-in prompt that a signed-out person gets on a press. */
  authPromptText: string;
};

type Situation = {
  event: {
    isOver: boolean;
    isDraft: boolean;
    isApprovalOnlyRSVPEvent: boolean;
    isRSVPEvent: boolean;
    /** Set where nobody can take a single ticket, as an RSVP's one press does: the list says why. */
    mustChooseTickets?: boolean;
    areAllVisibleTicketsSoldOut: boolean;
    doAnyVisibleTicketsHaveJoinableWaitlist: boolean;
    hasAvailableTables: boolean;
    hasPasswordProtectedTickets: boolean;
    /** Set when the page lists no ticket at all: each one takes a password, or is sold at the door. */
    hasNoVisibleTickets?: boolean;
    hasTicketsAtDoor?: boolean;
    areAllVisibleTicketsFree: boolean;
    /** The lowest ticket price, with its currency. Absent where some tickets are free. */
    currencyFormattedFromTicketPrice?: string;
  };
  user: { isAwaitingApproval: boolean; isAttendee: boolean };
  platform: 'mobile' | 'web';
  isCancelRsvpFeatureEnabled: boolean;
};

const PROMPT_TICKETS = 'Sign in to secure your tickets';
const PROMPT_REQUEST = 'Sign in to request to attend';
const PROMPT_RSVP = 'Sign in to RSVP';
const SOLD_OUT = 'This event is sold out';

const press = (text: string, action: EventPageButtonAction, authPromptText = PROMPT_TICKETS): EventPageButtonInfo => ({
  enabled: true,
  text,
  action,
  shouldShowPasswordInput: false,
  authPromptText,
});

const notice = (text: string, authPromptText = PROMPT_TICKETS): EventPageButtonInfo => ({
  enabled: false,
  text,
  action: 'no-action',
  shouldShowPasswordInput: false,
  authPromptText,
});

/** Who has a ticket's password may find one left. */
const soldOut = (event: Situation['event']): EventPageButtonInfo => ({
  ...notice(event.hasNoVisibleTickets ? whereSold(event) : SOLD_OUT),
  shouldShowPasswordInput: event.hasPasswordProtectedTickets,
});

function whereSold({ hasPasswordProtectedTickets, hasTicketsAtDoor }: Situation['event']) {
  if (hasPasswordProtectedTickets) return 'Tickets need a password';
  return hasTicketsAtDoor ? 'Tickets are sold at the door' : SOLD_OUT;
}

const getTickets = (action: EventPageButtonAction) => press('Get Tickets', action);

export function getEventPageButtonState(situation: Situation): EventPageButtonInfo {
  const { event } = situation;
  if (event.isOver) return notice('This event has ended');
  if (event.isDraft) return notice('This is a draft event');
  if (event.isApprovalOnlyRSVPEvent) return approvalButton(situation);
  if (event.isRSVPEvent) return rsvpButton(situation);
  return ticketButton(situation);
}

const attendeeButton = (canCancel: boolean, authPromptText: string) =>
  canCancel
    ? press('Cancel your RSVP', 'cancel-rsvp', authPromptText)
    : notice("You have RSVP'd to this event", authPromptText);

function approvalButton({ event, user, isCancelRsvpFeatureEnabled }: Situation) {
  if (user.isAwaitingApproval) return notice('Your RSVP is awaiting approval', PROMPT_REQUEST);
  if (user.isAttendee) return attendeeButton(isCancelRsvpFeatureEnabled, PROMPT_REQUEST);
  if (event.areAllVisibleTicketsSoldOut) return soldOut(event);
  return press('Request to Attend', event.mustChooseTickets ? 'get-tickets' : 'request-to-attend', PROMPT_REQUEST);
}

function rsvpButton({ event, user, isCancelRsvpFeatureEnabled }: Situation) {
  if (user.isAttendee) return attendeeButton(isCancelRsvpFeatureEnabled, PROMPT_RSVP);
  if (!event.areAllVisibleTicketsSoldOut)
    return press('RSVP', event.mustChooseTickets ? 'get-tickets' : 'rsvp', PROMPT_RSVP);
  return event.doAnyVisibleTicketsHaveJoinableWaitlist ? getTickets('join-waitlist') : soldOut(event);
}

function ticketButton({ event, platform }: Situation) {
  // Tables are sold on the web only, so there a sold-out event may still have something to sell.
  const nothingLeft = event.areAllVisibleTicketsSoldOut && (platform === 'mobile' || !event.hasAvailableTables);

  if (event.areAllVisibleTicketsSoldOut && event.doAnyVisibleTicketsHaveJoinableWaitlist) {
    return getTickets('join-waitlist');
  }
  if (nothingLeft && event.hasPasswordProtectedTickets && platform === 'web') {
    return { ...getTickets('get-tickets'), shouldShowPasswordInput: true };
  }
  if (nothingLeft) return soldOut(event);

  if (event.areAllVisibleTicketsFree) return press('RSVP', 'get-tickets');
  const price = event.currencyFormattedFromTicketPrice;
  return price ? press(`Buy tickets from ${price}`, 'get-tickets') : getTickets('get-tickets');
}

/** How many tickets are left, in words of the web page. */
export enum ETicketsAvailableMessage {
  MORE_THAN_100 = 1,
  LESS_THAN_100_MORE_THAN_50,
  LESS_THAN_50_MORE_THAN_25,
  LESS_THAN_25,
  DISABLED,
}
