/*
 * Builds sample orders and a waitlist entry in memory, taking blur hashes and vibrant colours from
 * a JSON table keyed by flyer name. Tickets and orders start from a full set of defaults and
 * spread the caller's changes last, so a state names only what differs. The spread is shallow:
 * passing tickets replaces both default tickets, while items and total stay as they were. The
 * named states are built once, as the module loads, and a flyer that is missing from the table
 * throws there, when blurHash is read from undefined.
 */
import { assetUrl } from '@/domain/origins';
import type { AccountOrder, OrderTicket } from '@/features/order-data/AccountOrder';
import type { WaitlistEntry } from '@/features/order-data/waitlistEntry';
import flyerLooks from '../server/world/sample/flyerLooks.json';

/**
 * The wide type allows a lookup by any string, so the compiler doesn't catch an unknown flyer
 * name. A flyer may lack a vibrant colour: orderFor passes the undefined on, while waitlistEntry
 * puts an empty string in its place.
 */
const looks: Record<string, { blurHash: string; vibrant?: string }> = flyerLooks;

/**
 * Each of these names can be given to orderFor, since both use the same table.
 */
export const flyerNames = Object.keys(looks);

/**
 * Shared by all orders of the module, so that ids stay unique across them. It also advances for
 * default tickets that are then replaced: 'two types' makes tickets 1 to 3 for its argument, then
 * orderFor uses up 4 and 5 for its defaults, and 'long names' starts at 6.
 */
let tickets = 0;

/**
 * The name doubles as typeID, so both General tickets of 'two types' share a type but not an id.
 * isPendingOrCompletedAction is derived from three fields of the state, and `!!` turns a document
 * id into true: { sentToTransferDocId: 'transfer' } gives true, { isReturnable: true } gives
 * false. Other flags, such as isTransferred or isReturned, don't set it by themselves. As the
 * state is spread afterwards, a value passed explicitly wins over the derived one.
 */
export const ticket = (name: string, state: Partial<OrderTicket> = {}): OrderTicket => ({
  id: `ticket ${++tickets}`,
  typeID: name,
  name,
  price: 20,
  scanned: false,
  isTransferable: false,
  isReturnable: false,
  isPendingTransfer: false,
  isPendingReturn: false,
  isReturnOffered: false,
  isTransferred: false,
  isReturned: false,
  isCancelled: false,
  isRefunded: false,
  isScanned: false,
  isPendingOrCompletedAction: !!(state.isPendingTransfer || state.isPendingReturn || state.sentToTransferDocId),
  ...state,
});

/** An order for the event of a sample flyer, the same at every visit. */
export const orderFor = (flyer: string, changes: Partial<AccountOrder> = {}): AccountOrder => ({
  id: flyer,
  _id: flyer,
  number: 1042,
  eventId: flyer,
  name: flyer.replaceAll('-', ' ').replace(/\b[a-z]/g, (letter) => letter.toUpperCase()),
  date: 'Sat, Mar 7',
  timeRange: '10:00 PM - 4:00 AM',
  venue: 'The Engine Room',
  location: '18 Imlay St, Brooklyn, NY 11231',
  coordinates: [-74.009, 40.683],
  url: `https://vexo.example/e/${flyer}`,
  startUtc: '2026-03-08T03:00:00.000Z',
  endUtc: '2026-03-08T09:00:00.000Z',
  timezone: 'America/New_York',
  flyer: assetUrl(`/pictures/posters/${flyer}/1080x1350.jpg`),
  flyerBlurHash: looks[flyer].blurHash,
  flyerPalette: { vibrant: looks[flyer].vibrant },
  accentColor: '#FFFFFF',
  groupName: 'Harbour Nights',
  showQRCode: true,
  qrPayload: 'https://vexo.example/tickets/65b8d18075252d6a7c2c09c2',
  items: [{ name: 'General', qty: 2, price: 36 }],
  fees: [],
  discount: 0,
  discountCode: '',
  total: 40,
  currency: 'USD',
  tickets: [ticket('General'), ticket('General')],
  transfers: { from: [] },
  isOrderStateBesidesTicketsTransferable: true,
  isSelfCancellableRSVPOrder: false,
  ...changes,
});

/**
 * These two let the ticket states below use the shorthand { isPendingTransfer } for a flag that is
 * true.
 */
const isPendingTransfer = true;
const isPendingReturn = true;

/**
 * Used along with a long group, venue, time range and ticket names, so that one order strains the
 * layout in several places at once.
 */
const LONG_NAME = 'The Second Annual All-Night Brass, Bass & Dumpling Parade of Greater Red Hook and Surroundings';

/** What can become of an order. */
export const orderStates: Record<string, AccountOrder> = {
  'two types': orderFor('neon-harbour', { tickets: [ticket('General'), ticket('VIP'), ticket('General')] }),
  'long names': orderFor('paper-lanterns', {
    name: LONG_NAME,
    groupName: 'Friends of the Greater Red Hook Brass Society',
    timeRange: 'Fri 10:00 PM - Sun 6:00 AM',
    venue: 'The Old Customs House Ballroom at the End of the Pier',
    tickets: [
      ticket('Early bird, standing, with a lantern of your own'),
      ticket('Table for the whole family near the orchestra'),
    ],
  }),
  'everything at once': orderFor('velvet-hour', {
    tickets: [
      ticket('Balcony', { isReturnable: true }),
      ticket('Balcony', { isPendingTransfer }),
      ticket('Balcony', { isPendingReturn }),
      ticket('Balcony', { isPendingReturn, isReturnOffered: true }),
    ],
  }),
  'all on their way': orderFor('tuesday-jazz', {
    tickets: [ticket('Bar seat', { isPendingTransfer }), ticket('Bar seat', { isPendingTransfer })],
  }),
  'return offered': orderFor('back-room', {
    tickets: [ticket('Entry', { isPendingReturn, isReturnOffered: true })],
  }),
  'all passed on': orderFor('secret-garden', {
    tickets: [ticket('Entry', { sentToTransferDocId: 'transfer' })],
  }),
  'no flyer, no colour': orderFor('neon-harbour', {
    name: 'Untitled Gathering',
    flyer: '',
    flyerBlurHash: '',
    flyerPalette: undefined,
    accentColor: 'none',
  }),
};

/** Somebody who waits for the velvet hour; with `expiresAt` the wait is over. */
export const waitlistEntry = (expiresAt?: string): WaitlistEntry => ({
  uniqueId: 'entry',
  accountUniqueId: 'account',
  eventUniqueId: 'velvet-hour',
  groupUniqueId: 'group',
  ticketTypeUniqueId: 'balcony',
  status: expiresAt ? 'offered' : 'waiting',
  quantityRequested: 2,
  createdAt: '2026-01-01T00:00:00Z',
  offer: expiresAt
    ? {
        quantity: 2,
        offeredAt: '2026-01-01T00:00:00Z',
        expiresAt,
        fulfillments: [],
        expirationScheduledActionUniqueId: 'action',
      }
    : undefined,
  accountMetadata: {},
  numberOfTicketsPurchasedByUser: 0,
  contextInfo: {
    ticketName: 'Balcony',
    eventName: 'Velvet Hour',
    eventUrl: 'velvet-hour',
    eventSettings: {
      minsToAcceptOffer: 30,
      maxTicketsPerUser: undefined,
      purchaseLimit: undefined,
      purchaseMin: undefined,
      sellInMultiples: undefined,
    },
    groupName: 'Harbour Nights',
    eventStartTime: '2026-03-08T03:00:00Z',
    eventTimezone: 'America/New_York',
    displayDate: 'Sat, Mar 7 at 10:00 PM',
    flyer: orderFor('velvet-hour').flyer,
    flyerVibrantColor: looks['velvet-hour'].vibrant ?? '',
    flyerBlurHash: looks['velvet-hour'].blurHash,
  },
});
