import type { TicketGroup, TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import { chooseTickets } from './selection';
import { ticketLabel, ticketState } from './ticketLabel';

const ticket = (own: Partial<TicketOnSale>) =>
  ({
    id: 'a',
    name: 'General',
    price: 18,
    totalPrice: 20,
    quantityAvailable: 50,
    purchaseMin: 0,
    ...own,
  }) as TicketOnSale;
const group = (...tickets: TicketOnSale[]): TicketGroup => ({ name: '', ungrouped: true, tickets });

const now = new Date('2026-05-01T20:00:00Z');
const pack = { sellInMultiples: true, purchaseMin: 4 };
const waitlistMetadata = { enabled: true, minsToAcceptOffer: 30 };

test('the cart holds exactly what the total counts', () => {
  const groups = [
    group(ticket({ id: 'a' }), ticket({ id: 'gone', quantityAvailable: 0 })),
    group(ticket({ id: 'b', ...pack, totalPrice: 45 }), ticket({ id: 'c' })),
  ];
  const chosen = chooseTickets({ a: 1, b: 4, c: 0, gone: 2, removed: 3 }, groups, now);
  expect(chosen).toMatchObject({ quantity: 5, price: 200 });
  expect(chosen.items.map(({ resourceId, quantity }) => [resourceId, quantity])).toEqual([
    ['a', 1],
    ['b', 4],
  ]);
});

test.each<[own: Partial<TicketOnSale>, label: object]>([
  [{}, { label: '$20.00', fees: 'incl. $2.00 fees' }],
  [{ totalPrice: undefined }, { label: '$18.00' }],
  [pack, { label: '$80.00', fees: 'incl. $8.00 fees' }],
  [{ price: 0, totalPrice: 0 }, { label: 'Free' }],
  [{ quantityAvailable: 0 }, { label: 'Sold Out' }],
  [
    { quantityAvailable: 0, waitlistMetadata },
    { label: '$20.00', fees: 'incl. $2.00 fees' },
  ],
  [{ onSaleUtc: '2026-05-01T20:01:00Z' }, { label: 'Available Soon' }],
])('%o reads %o', (own, label) => {
  const shown = ticket(own);
  expect(ticketLabel(shown, ticketState(shown, { hasWaitlists: true, now }), '$')).toEqual(label);
});
