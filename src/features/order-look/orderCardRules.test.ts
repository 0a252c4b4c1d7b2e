import type { AccountOrder, OrderTicket } from '@/features/order-data/AccountOrder';
import { Colors } from '@/ui/foundation/tokens/colors';
import { calculateColorsForOrderCard } from './calculateColorsForOrderCard';
import { getTicketCountsAndNames, getTicketListDisplayStrings } from './card/ticketLabels';
import { navigateToTransfersHandler } from './usePendingTicketPresses';

const kept = {} as OrderTicket;
const sent = { sentToTransferDocId: 'transfer' } as OrderTicket;
const cancelled = { cancellationMetadata: {} } as OrderTicket;
const flyerPalette = { vibrant: '#123456' };

test.each<[string, Parameters<typeof calculateColorsForOrderCard>[0], string, string]>([
  ['the flyer’s colour', { tickets: [kept], flyerPalette, accentColor: '#ff0000' }, '#123456', Colors.white],
  ['the accent', { tickets: [kept], accentColor: '#ffffff' }, '#ffffff', Colors.black],
  ['grey: all passed on', { tickets: [sent, sent], flyerPalette }, Colors.grey, Colors.white],
  ['grey: all cancelled', { tickets: [cancelled], flyerPalette }, Colors.grey, Colors.white],
  ['one passed on, one cancelled', { tickets: [sent, cancelled], flyerPalette }, '#123456', Colors.white],
  ['no accent', { tickets: [kept], accentColor: null }, Colors.palettes.brand[900], Colors.white],
  [
    'texts that are no colours',
    { tickets: [kept], accentColor: 'none', flyerPalette: { vibrant: '?' } },
    '#FFFFFF',
    Colors.black,
  ],
])('colours: %s', (_, order, backgroundColor, textColor) => {
  expect(calculateColorsForOrderCard(order)).toMatchObject({ backgroundColor, textColor });
});

test('tickets are counted by type, in their order', () => {
  const tickets = [
    { typeID: 'a', name: 'VIP' },
    { typeID: 'b', name: 'GA' },
    { typeID: 'a', name: 'VIP, renamed' },
  ];
  expect(getTicketListDisplayStrings(getTicketCountsAndNames(tickets))).toEqual(['2x VIP', '1x GA']);
});

test.each([
  ['one pending', ['pending', 'accepted'], 'transfer 0'],
  ['two pending', ['pending', 'accepted', 'pending'], 'all pending'],
  ['none pending', ['declined', 'accepted'], 'transfer 1'],
  ['all over', ['declined', 'cancelled'], undefined],
])('a press on transfers, %s, opens %s', (_, statuses, expected) => {
  let opened: string | undefined;
  const from = statuses.map((status, index) => ({ _id: `transfer ${index}`, status }));
  navigateToTransfersHandler({
    order: { _id: 'order', transfers: { from } } as AccountOrder,
    navigateToViewSingleTransfer: ({ transferId }) => {
      opened = transferId;
    },
    navigateToViewTransfers: ({ statusFilter }) => {
      opened = `all ${statusFilter}`;
    },
  });
  expect(opened).toBe(expected);
});
