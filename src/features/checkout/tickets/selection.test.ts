import type { TicketGroup, TicketOnSale } from '@/features/event-data/useGetEventPageTickets';
import { chooseTickets, quantityBounds } from './selection';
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

const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
const pack = { sellInMultiples: true, purchaseMin: 4 };
const waitlistMetadata = { enabled: true, minsToAcceptOffer: 30 };

test.each<[what: string, own: Partial<TicketOnSale>, bounds: object]>([
  ['one by one', { quantityAvailable: 3 }, { increment: 1, maxValue: 3 }],
  ['a pack, up to the last whole one', { ...pack, quantityAvailable: 10 }, { increment: 4, minValue: 4, maxValue: 8 }],
  ['fewer left than people must take', { purchaseMin: 2, quantityAvailable: 1 }, { maxValue: 0 }],
  ['a limit that the buyer has partly used', { purchaseLimit: 4, ticketsPurchasedByUser: 3 }, { maxValue: 1 }],
  ['a limit of nothing', { purchaseLimit: 0 }, { maxValue: 0 }],
])('how many can be chosen: %s', (_, own, bounds) => expect(quantityBounds(ticket(own))).toMatchObject(bounds));

test('the cart holds exactly what the total counts', () => {
  const groups = [
    group(ticket({ id: 'a' }), ticket({ id: 'gone', quantityAvailable: 0 })),
    group(ticket({ id: 'b', ...pack, totalPrice: 45 }), ticket({ id: 'c' })),
  ];
  const chosen = chooseTickets({ a: 1, b: 4, c: 0, gone: 2, removed: 3 }, groups);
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
  [{ onSaleUtc: tomorrow }, { label: 'Available Soon' }],
])('%o reads %o', (own, label) => {
  const shown = ticket(own);
  expect(ticketLabel(shown, ticketState(shown, { hasWaitlists: true }), '$')).toEqual(label);
});
