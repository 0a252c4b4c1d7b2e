import { getOrderTicketStatuses } from './orderTicketStatuses';

describe('what a holder may do with a ticket', () => {
  const now = new Date('2026-07-04T18:00:00Z');

  const order = { canceled: false, scanned: false, refunded: false, isComplimentaryOrder: false };
  const orderTicket = { id: 'ticket', typeID: 'type', price: 20, scanned: false };
  const eventTicket = { isTransferable: true, approvalRequired: false };
  const minutesFromNow = (minutes: number) => new Date(now.getTime() + minutes * 60_000);
  const statuses = (change: object = {}) =>
    getOrderTicketStatuses({
      now,
      order,
      orderTicket,
      eventTicket,
      event: { startUtc: minutesFromNow(60) },
      transferStatusMap: new Map(),
      hasActiveWaitlist: () => true,
      defaultMinsBeforeEventToStopReturns: 60,
      statusValues: {
        transferCompletedStatus: 'accepted',
        transferPendingStatus: 'sent',
        returnCompletedStatus: 'returned',
        returnPendingStatus: 'waiting',
        returnIsOfferedStatus: 'offered',
        paymentPlanCompletedStatus: 'paid',
      },
      ...change,
    });

  test.each([
    ['an untouched ticket, at the very deadline', {}, true, true],
    ['a moment later', { event: { startUtc: new Date(minutesFromNow(60).getTime() - 1) } }, true, false],
    [
      'a deadline of its own: the start',
      {
        event: { startUtc: now },
        eventTicket: { ...eventTicket, waitlistMetadata: { minsBeforeEventToStopReturns: 0 } },
      },
      true,
      true,
    ],
    ['a free ticket', { orderTicket: { ...orderTicket, price: 0 } }, true, false],
    ['a gift', { order: { ...order, isComplimentaryOrder: true } }, true, false],
    ['nobody waits', { hasActiveWaitlist: () => false }, true, false],
    ['approval needed', { eventTicket: { ...eventTicket, approvalRequired: true } }, false, true],
    ['an unknown type', { eventTicket: undefined }, false, false],
    ['an instalment open', { order: { ...order, paymentPlan: [{ status: 'paid' }, { status: 'due' }] } }, false, false],
    ['a dispute', { order: { ...order, disputeId: 'dispute' } }, false, false],
    ['already scanned', { orderTicket: { ...orderTicket, scanned: true } }, false, false],
    ['a transfer on its way', { transferStatusMap: new Map([['ticket', 'sent']]) }, false, false],
  ])('%s', (_, change, isTransferable, isReturnable) => {
    expect(statuses(change)).toMatchObject({ isTransferable, isReturnable });
  });

  test('an offered return is pending, not done', () => {
    expect(statuses({ orderTicket: { ...orderTicket, returnMetadata: { status: 'offered' } } })).toMatchObject({
      isPendingReturn: true,
      isReturnOffered: true,
      isReturned: false,
      isPendingOrCompletedAction: true,
      isReturnable: false,
    });
  });
});
