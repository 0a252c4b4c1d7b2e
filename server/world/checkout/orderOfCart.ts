import { accountIdentifier } from '../accounts/accounts';
import { cartById } from '../carts/carts';
import { inTurn } from '../carts/inTurn';
import type { Cart } from '../carts/records';
import { hostImage, hostName, isLocationHidden, whereabouts } from '../events/events';
import { groupById } from '../groups/groups';
import { type Actor, isMember, may } from '../groups/rights';
import { isGoing } from '../guests/guests';
import type { Id } from '../ids';
import { now, secondsAfter } from '../instants';
import { orderTicketViews } from '../orders/ticketViews';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import { returnMoney, settleCart } from './settle';

const SECURING = 'securing';

/** What has become of a cart: asked once a second by people who have just paid. */
export async function orderOfCart(world: World, viewer: Actor, cartId: Id): Promise<CartOrderResult> {
  const cart = cartById(world, cartId);
  const isBuyer = viewer.type === 'account' && viewer.account._id === cart.accountId;
  const event = world.events.get(cart.eventId);
  const isStaff =
    !!event && (cart.door ? isMember(world, viewer, { event }) : may(world, viewer, 'view_order', { event }));
  if (!isBuyer && !isStaff) return { limitedResponse: true, orderId: '' };

  const payment = await settleCart(world, cart);
  if (payment?.status === 'processing' || isTooEarly(world, cart)) return SECURING;
  // Nobody is told of a refund that has not been made.
  if (cart.owesMoney) await inTurn(cart, () => returnMoney(world, cart));
  if (cart.status !== 'ordered' && cart.status !== 'requested') throw failure(cart);
  return isBuyer ? buyerView(world, cart) : staffView(world, cart);
}

/** Tests and the people who build the app may let an order take its time. */
function isTooEarly(world: World, cart: Cart) {
  const order = world.orders.get(cart.orderId ?? '');
  return !!order?.paymentId && now() < secondsAfter(order.createdAt, world.checkoutSettings.secondsUntilOrderAppears);
}

function failure({ status, orderId, isRefunded }: Cart) {
  if (orderId) return new Refusal('BAD_REQUEST', 'You have cancelled this RSVP.');
  if (status === 'refunded') {
    return new Refusal('BAD_REQUEST', 'We could not complete your order. Your payment has been refunded in full.');
  }
  if (status === 'denied') {
    const money = isRefunded ? 'Your payment has been refunded in full.' : 'You have not been charged.';
    return new Refusal('BAD_REQUEST', `The organizer has not approved your request. ${money}`);
  }
  return new Refusal('BAD_REQUEST', 'Your payment did not go through. You have not been charged.');
}

function staffView(world: World, { accountId, orderId = '', door }: Cart): CartOrderResult {
  const order = door && world.orders.get(orderId);
  return {
    limitedResponse: true,
    orderId,
    orderAccountName: accountIdentifier(world, accountId),
    unscannedOrderNumber: order?.tickets.some(({ scanned }) => !scanned) ? order.number : undefined,
  };
}

function buyerView(world: World, cart: Cart): BuyerOrderResult {
  const event = world.events.get(cart.eventId);
  if (!event) throw notFound('event');
  const group = groupById(world, event.groupId);
  const order = world.orders.get(cart.orderId ?? '');
  const numberOfItems = cart.lines.reduce((sum, { quantity }) => sum + quantity, 0);
  return {
    eventInfo: {
      id: event._id,
      groupId: group._id,
      groupName: hostName(event, group),
      groupAvi: hostImage(event, group),
      eventName: event.name,
      eventUrl: event.url,
      startUtc: event.startUtc,
      timezone: event.timezone,
      address: whereabouts(event, { isGuest: isGoing(world, event._id, cart.accountId) }).venueAddress,
      isLocationHidden: isLocationHidden(event),
      flyer: event.flyer,
      flyerBlurHash: event.flyerBlurHash,
      flyerPalette: event.flyerPalette,
      accentColor: event.accentColor,
      lightMode: event.lightmode,
      eventHasPublicSharecutOffer: !!event.publicSharecutOffer,
    },
    orderInfo: order && {
      orderId: order._id,
      numberOfItems,
      transferrableTickets: orderTicketViews(world, order)
        .filter(({ isTransferable }) => isTransferable)
        .map(({ id }) => ({ id })),
    },
    pendingOrderInfo: cart.status === 'requested' ? { numberOfItems } : undefined,
  };
}

/** A text as long as the order is being secured. */
type CartOrderResult = string | LimitedOrderResult | BuyerOrderResult;

/** What anybody but the buyer gets. Only the event's staff learns the order's id and name. */
type LimitedOrderResult = {
  limitedResponse: true;
  orderId: string;
  orderAccountName?: string;
  /** The order was sold at the door, and some of its tickets are for a later time. */
  unscannedOrderNumber?: number;
};

type BuyerOrderResult = {
  eventInfo: {
    id: Id;
    groupId: Id;
    groupName: string;
    groupAvi: string;
    eventName: string;
    eventUrl: string;
    startUtc: string;
    timezone: string;
    address: string;
    /** Others aren't told the address yet. */
    isLocationHidden: boolean;
    flyer: string;
    flyerBlurHash: string;
    flyerPalette?: { vibrant?: string };
    accentColor: string;
    lightMode: boolean;
    eventHasPublicSharecutOffer: boolean;
  };
  orderInfo?: { orderId: Id; numberOfItems: number; transferrableTickets: { id: Id }[] };
  /** The purchase is a request that waits for the organizer. */
  pendingOrderInfo?: { numberOfItems: number };
};
