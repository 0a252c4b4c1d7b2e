import { getEventPageButtonState } from './eventPageButton';

const event = {
  isOver: false,
  isDraft: false,
  isApprovalOnlyRSVPEvent: false,
  isRSVPEvent: false,
  areAllVisibleTicketsSoldOut: false,
  doAnyVisibleTicketsHaveJoinableWaitlist: false,
  hasAvailableTables: false,
  hasPasswordProtectedTickets: false,
  areAllVisibleTicketsFree: false,
  currencyFormattedFromTicketPrice: '$20',
};
const soldOut = { areAllVisibleTicketsSoldOut: true };
const waitlist = { ...soldOut, doAnyVisibleTicketsHaveJoinableWaitlist: true };
const approval = { isApprovalOnlyRSVPEvent: true, isRSVPEvent: true };
const rsvp = { isRSVPEvent: true };
const hidden = { ...soldOut, hasPasswordProtectedTickets: true };
const attendee = { isAttendee: true };

// A button that can't be pressed is written in brackets.
test.each([
  [{ isOver: true, isDraft: true }, {}, '[This event has ended] no-action'],
  [{ isDraft: true }, {}, '[This is a draft event] no-action'],
  [{ ...approval, ...soldOut }, { isAwaitingApproval: true }, '[Your RSVP is awaiting approval] no-action'],
  [{ ...approval, ...soldOut }, attendee, 'Cancel your RSVP cancel-rsvp'],
  [{ ...approval, ...waitlist }, {}, '[This event is sold out] no-action'],
  [approval, {}, 'Request to Attend request-to-attend'],
  [{ ...rsvp, ...soldOut }, attendee, 'Cancel your RSVP cancel-rsvp'],
  [{ ...approval, mustChooseTickets: true }, {}, 'Request to Attend get-tickets'],
  [rsvp, {}, 'RSVP rsvp'],
  [{ ...rsvp, mustChooseTickets: true }, {}, 'RSVP get-tickets'],
  [{ ...rsvp, ...waitlist }, {}, 'Get Tickets join-waitlist'],
  [{ ...rsvp, ...soldOut }, {}, '[This event is sold out] no-action'],
  [{ ...rsvp, ...hidden }, {}, '[This event is sold out] no-action + password'],
  [{ ...waitlist, hasPasswordProtectedTickets: true }, {}, 'Get Tickets join-waitlist'],
  [{ ...soldOut, hasAvailableTables: true }, {}, '[This event is sold out] no-action'],
  [hidden, {}, '[This event is sold out] no-action + password'],
  [{ areAllVisibleTicketsFree: true }, {}, 'RSVP get-tickets'],
  [{}, attendee, 'Buy tickets from $20 get-tickets'],
  [{ currencyFormattedFromTicketPrice: undefined }, {}, 'Get Tickets get-tickets'],
  [{ ...hidden, hasNoVisibleTickets: true }, {}, '[Tickets need a password] no-action + password'],
  [{ ...soldOut, hasNoVisibleTickets: true, hasTicketsAtDoor: true }, {}, '[Tickets are sold at the door] no-action'],
])('on a phone, %j for %j shows %s', (eventFlags, userFlags, expected) => {
  const button = getEventPageButtonState({
    event: { ...event, ...eventFlags },
    user: { isAwaitingApproval: false, isAttendee: false, ...userFlags },
    platform: 'mobile',
    isCancelRsvpFeatureEnabled: true,
  });
  const text = button.enabled ? button.text : `[${button.text}]`;
  expect(`${text} ${button.action}${button.shouldShowPasswordInput ? ' + password' : ''}`).toBe(expected);
});

test('the web sells tables and hidden tickets of a sold-out event', () => {
  const onWeb = (flags: object) =>
    getEventPageButtonState({
      event: { ...event, ...flags },
      user: { isAwaitingApproval: false, isAttendee: false },
      platform: 'web',
      isCancelRsvpFeatureEnabled: false,
    });
  expect(onWeb({ ...soldOut, hasAvailableTables: true }).text).toBe('Buy tickets from $20');
  expect(onWeb(hidden)).toMatchObject({ enabled: true, text: 'Get Tickets', shouldShowPasswordInput: true });
  expect(onWeb(soldOut).enabled).toBe(false);
});

test('without the feature an RSVP is shown but can not be cancelled', () => {
  const button = getEventPageButtonState({
    event: { ...event, ...rsvp },
    user: { isAwaitingApproval: false, isAttendee: true },
    platform: 'mobile',
    isCancelRsvpFeatureEnabled: false,
  });
  expect(button).toEqual({
    enabled: false,
    text: "You have RSVP'd to this event",
    action: 'no-action',
    shouldShowPasswordInput: false,
    authPromptText: 'Sign in to RSVP',
  });
});
