import { computeTicketIncrementValues, getOrderTicketStatuses } from '.';

const quantity = { startingValue: 1, sellInMultiples: false, defaultPurchaseMin: 1 };

test.each([
  ['sold in multiples of 4, at most 10', { sellInMultiples: true, purchaseMin: 4, purchaseLimit: 10 }, [4, 8, 4, 4]],
  ['all 6 allowed are bought', { purchaseLimit: 6, ticketsPurchasedByUser: 6 }, [0, 0, 0, 1]],
  ['no limit', { purchaseMin: 2 }, [2, undefined, 2, 1]],
  ['in multiples without a minimum', { sellInMultiples: true, maxTicketsPerUser: 5 }, [1, 5, 1, 1]],
  ['the start is above the limit', { startingValue: 9, purchaseLimit: 6, ticketsPurchasedByUser: 2 }, [1, 4, 4, 1]],
  ['fewer left than one multiple', { sellInMultiples: true, purchaseMin: 4, purchaseLimit: 3 }, [0, 0, 0, 4]],
])('quantities when %s', (_, rules, [minValue, maxValue, startingValue, increment]) => {
  expect(computeTicketIncrementValues({ ...quantity, ...rules })).toEqual({
    minValue,
    maxValue,
    startingValue,
    increment,
    hasReachedLimit: maxValue === 0,
  });
});

describe('what a holder may do with a ticket', () => {
  const now = new Date('2026-07-04T18:00:00Z');
  beforeEach(() => jest.useFakeTimers({ now }));
  afterEach(() => jest.useRealTimers());

  const order = { canceled: false, scanned: false, refunded: false, isComplimentaryOrder: false };
  const orderTicket = { id: 'ticket', typeID: 'type', price: 20, scanned: false };
  const eventTicket = { isTransferable: true, approvalRequired: false };
  const minutesFromNow = (minutes: number) => new Date(now.getTime() + minutes * 60_000);
  const statuses = (change: object = {}) =>
    getOrderTicketStatuses({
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
