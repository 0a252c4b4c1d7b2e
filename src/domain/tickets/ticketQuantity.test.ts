import { computeTicketIncrementValues } from './ticketQuantity';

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
