import { getCartItems, getLimitMessage, getTotalPriceAndQuantity } from './doorCart';

const prices = new Map([['general', 12.55]]);
const charges = new Map([['cover_charge_coat', { amount: 5.1, title: 'Coat check', createdAt: 1 }]]);

test('a cart is what has a row: tickets first, in exact cents', () => {
  const quantities = { cover_charge_coat: 1, cover_charge_gone: 2, soldOut: 3, general: 398 };
  expect(getTotalPriceAndQuantity(quantities, prices, charges)).toEqual({ price: 5000, quantity: 399 });
  expect(getCartItems(quantities, prices, charges)).toEqual([
    { resourceType: 'ticket', resourceId: 'general', quantity: 398 },
    { resourceType: 'cover_charge', quantity: 1, customPrice: 5.1, customName: 'Coat check' },
  ]);
});

test.each([
  [5000, false, undefined],
  [1e6, false, 'The total for an at the door cart cannot exceed $5000'],
  [999_999, true, undefined],
  [1e6, true, 'The total for a cart cannot exceed $999999'],
])('%d with the raised limit %s', (total, isRaised, message) => {
  expect(getLimitMessage(total, '$', isRaised)).toBe(message);
});
