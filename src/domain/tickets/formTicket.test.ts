import { type FormTicket, transformApiTicketToFormTicket, validateFormTicket } from './formTicket';

const [EARLY, LATE] = ['2030-07-04T21:30:00-04:00', '2030-07-05T02:00:00Z'];
const check = (fields: object) => validateFormTicket({ name: 'General', ...fields } as FormTicket);

test.each([
  [{ name: '  ' }, { name: expect.any(String) }],
  [{ price: -1 }, { price: 'price must be greater than 0' }],
  [{ price: '10.5' }, { price: 'Price must have two decimal places' }],
  [{ price: 10.505 }, { price: 'Price must have two decimal places' }],
  [{ purchaseMin: 0, purchaseLimit: 2 }, { purchaseMin: 'Minimum quantity must be greater than 1' }],
  [{ availableForSaleVia: [] }, { availableForSaleVia: 'Tickets must be available for sale via at least one channel' }],
  [{ onSaleUtc: LATE, endSaleUtc: EARLY }, { onSaleUtc: 'On sale date cannot be after end sale date' }],
  [
    { purchaseMin: 3, purchaseLimit: 2, validity: { validAfter: LATE, validBefore: EARLY } },
    { purchaseMin: 'Minimum purchase quantity cannot be greater than maximum purchase quantity' },
  ],
])('%j is refused', (fields, errors) => {
  expect(check(fields)).toEqual({ errors });
});

test("the server's ticket is saved without its nulls and without what was computed for it", () => {
  const ticket = transformApiTicketToFormTicket({
    ...{ name: 'General', price: 8.95, totalPrice: 10.05, quantityAvailable: 0, activeTicketReleasesCount: 2 },
    ...{ password: null, validity: { validAfter: EARLY, validBefore: null } },
  });
  expect(validateFormTicket(ticket).saved).toEqual({
    name: 'General',
    price: 8.95,
    quantityAvailable: 0,
    isTransferable: true,
    validity: { validAfter: '2030-07-05T01:30:00.000Z' },
  });
});
