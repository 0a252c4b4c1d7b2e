import { computeTicketIncrementValues, quantityBounds } from './ticketQuantity';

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

const pack = { sellInMultiples: true, purchaseMin: 4 };

test.each([
  [
    'one by one',
    { quantityAvailable: 3 },
    { increment: 1, maxValue: 3, whyNoMore: 'Only 3 of "VIP" can still be bought.' },
  ],
  ['a pack, up to the last whole one', { ...pack, quantityAvailable: 10 }, { increment: 4, minValue: 4, maxValue: 8 }],
  [
    'fewer left than people must take',
    { purchaseMin: 2, quantityAvailable: 1 },
    { maxValue: 0, whyNoMore: expect.stringContaining('Only 1') },
  ],
  [
    'a limit that the buyer has partly used',
    { purchaseLimit: 4, ticketsPurchasedByUser: 3 },
    { maxValue: 1, whyNoMore: expect.stringContaining('up to 1') },
  ],
  ['a limit of nothing', { purchaseLimit: 0 }, { maxValue: 0 }],
])('how many can be chosen: %s', (_, own, bounds) => {
  expect(quantityBounds({ name: 'VIP', sellInMultiples: false, quantityAvailable: 50, ...own })).toMatchObject(bounds);
});
