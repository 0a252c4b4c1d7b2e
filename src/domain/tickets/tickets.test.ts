import { getPaidTicketPreset } from './ticketPresets';
import {
  getTicketDisplayDetails,
  getTicketDisplayPriceSubtext,
  ticketIsComingSoon,
  ticketIsSoldOut,
  ticketMayBePurchased,
} from './ticketSales';
import { eventTicketSchema } from './ticketSchema';

describe('a ticket type that is saved', () => {
  const parse = (ticket: object) => eventTicketSchema.parse({ name: 'Door', ...ticket });

  test('fills in what is missing and clears what is empty', () => {
    expect(parse({ password: '', purchaseLimit: 0, validity: { validAfter: '', validBefore: '2026-01-01' } })).toEqual({
      id: expect.stringMatching(/^[0-9a-f]{24}$/),
      name: 'Door',
      price: 0,
      quantityAvailable: 9999999,
      password: null,
      purchaseLimit: null,
      isHidden: false,
      closed: false,
      sellInMultiples: false,
      approvalRequired: false,
      disabled: false,
      priceHidden: false,
      isTransferable: true,
      validity: { validAfter: null, validBefore: '2026-01-01' },
    });
    expect([0, 25].map((quantityAvailable) => parse({ quantityAvailable }).quantityAvailable)).toEqual([9999999, 25]);
  });

  test('has a price in whole cents and a channel through which it is sold', () => {
    const isAccepted = (ticket: object) => eventTicketSchema.safeParse({ name: 'Door', ...ticket }).success;
    expect([19.99, 0.07, 19.999, -1].map((price) => isAccepted({ price }))).toEqual([true, true, false, false]);
    expect(isAccepted({ quantityAvailable: null })).toBe(false);
    const noChannel = eventTicketSchema.safeParse({ name: 'Door', availableForSaleVia: [] });
    expect(noChannel.error?.issues[0].message).toBe('Tickets must be available for sale via at least one channel');
  });
});

test('packs are priced as a whole, with fees where they are shown', () => {
  const pack = { price: 20, sellInMultiples: true, purchaseMin: 4, quantityAvailable: 5, showFeesInPrice: true };
  expect(getTicketDisplayDetails({ ...pack, totalPrice: 23 })).toEqual({
    ticketDisplayPrice: 92,
    isTicketPack: true,
    feeAmount: 3,
    isSoldOut: false,
  });
  expect(getTicketDisplayDetails(pack)).toMatchObject({ ticketDisplayPrice: 80, feeAmount: 0 });
  expect(getTicketDisplayDetails({ ...pack, purchaseMin: undefined }).isTicketPack).toBe(false);
  expect(getTicketDisplayDetails({ ...pack, price: 19.9, totalPrice: 22.2 }).feeAmount).toBe(2.3);
  expect([3, 0].map((fee) => getTicketDisplayPriceSubtext(fee, '$'))).toEqual(['incl. $3.00 fees', undefined]);
  expect([{ price: 25 }, undefined].map((ticket) => getPaidTicketPreset(ticket).price)).toEqual([25, 10]);
});

const now = '2026-05-01T20:00:00.000Z';
const before = '2026-05-01T19:59:59.999Z';
const after = '2026-05-01T20:00:00.001Z';

test.each([
  ['on sale', {}, 'purchasable'],
  ['without tickets left', { quantityAvailable: 0 }, 'sold out'],
  ['with less left than people must take', { purchaseMin: 6 }, 'sold out'],
  ['closed', { closed: true }, 'sold out'],
  ['disabled', { disabled: true }, 'coming soon'],
  ['before its sale', { onSaleUtc: after }, 'coming soon'],
  ['at the start of its sale', { onSaleUtc: now }, 'purchasable'],
  ['at the end of its sale', { endSaleUtc: now }, 'purchasable'],
  ['after its sale', { endSaleUtc: before }, 'sold out'],
  ['with dates that nobody can read', { onSaleUtc: 'soon', endSaleUtc: 'late' }, 'purchasable'],
])('a ticket %s', (_, fields, state) => {
  const ticket = { quantityAvailable: 5, ...fields };
  expect({
    'coming soon': ticketIsComingSoon(ticket, new Date(now)),
    'sold out': ticketIsSoldOut(ticket, new Date(now)),
    purchasable: ticketMayBePurchased(ticket, new Date(now)),
  }).toEqual({ 'coming soon': false, 'sold out': false, purchasable: false, [state]: true });
});
