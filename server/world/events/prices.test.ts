import { priceTicket, priceTicketFrom, STANDARD_FEES } from './prices';

const fees = STANDARD_FEES;

test.each([
  [18, 20],
  [58, 64],
  [88, 97],
  [0, 0],
  [0.01, 0.21],
  [19.99, 22.19],
])('a ticket of %d costs the buyer %d', (price, totalPrice) => {
  expect(priceTicket(price, { fees })).toEqual({ rawPrice: price, grossPrice: price, totalPrice });
});

test('each price leads back to itself', () => {
  for (let cents = 0; cents < 6000; cents += 7) {
    const { totalPrice } = priceTicket(cents / 100, { fees });
    expect(priceTicketFrom({ type: 'totalPrice', totalPrice }).rawPrice).toBe(cents / 100);
  }
});

test('every total in whole dollars can be sold', () => {
  for (let totalPrice = 1; totalPrice <= 500; totalPrice++) {
    const { rawPrice } = priceTicketFrom({ type: 'totalPrice', totalPrice });
    expect(priceTicket(rawPrice, { fees }).totalPrice).toBe(totalPrice);
  }
});

test('a total that the fees would eat up is refused, not sold for free', () => {
  expect(() => priceTicketFrom({ type: 'totalPrice', totalPrice: 0.2 })).toThrow('fees');
  expect(priceTicketFrom({ type: 'totalPrice', totalPrice: 0 }).rawPrice).toBe(0);
});
