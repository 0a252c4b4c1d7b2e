/*
 * Looks up ticket transfers and shapes them for whoever asks. A list takes one account's transfers
 * in one role and status, while a single lookup runs its checks first. Both end in transferView,
 * which reads the transfer together with the order it came from, that order's event and the
 * checkout questions of the moved tickets. The order behind a transfer is therefore a
 * precondition: without it neither path gives a result.
 */
import { isUnopened } from '../accounts/invitedAccounts';
import type { Account } from '../accounts/records';
import { questionsWithAnswers } from '../carts/questions';
import type { CheckoutAnswer } from '../carts/records';
import { type Actor, may } from '../groups/rights';
import type { Id } from '../ids';
import { dayOf, type Instant } from '../instants';
import { eventOfOrder, recipientView } from '../orders/orderView';
import type { TransferStatus } from '../orders/records';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import type { Transfer } from './records';

type TransferRole = 'receiver' | 'sender';

/**
 * The timestamps are compared as text, which puts the oldest transfer first as long as they share
 * one format.
 */
export const transfersOfAccount = (
  world: World,
  { _id }: Account,
  { status, transferRole }: { status: TransferStatus; transferRole: TransferRole },
) =>
  [...world.transfers.values()]
    .filter((transfer) => transfer.status === status)
    .filter(({ recipientId, senderId }) => (transferRole === 'receiver' ? recipientId : senderId) === _id)
    .sort((a, b) => a.createdAt.localeCompare(b.createdAt))
    .map((transfer) => transferView(world, transfer, transferRole));

type TransferQuestion = { transferId: Id; status: TransferStatus; transferRole: 'receiver' | 'organizer' };

export function transferOf(world: World, viewer: Actor, { transferId, status, transferRole }: TransferQuestion) {
  const transfer = world.transfers.get(transferId);
  // A recipient may ask with any status: they learn what has become of the tickets.
  const isMeant = transferRole === 'receiver' || transfer?.status === status;
  // This stands before isAllowed because the viewer may hold the link under another account. After
  // that check they would read only that there is no such transfer, and not that a number has to
  // be confirmed.
  if (transfer && transferRole === 'receiver') demandProvedNumber(world, transfer);
  // A wrong id, a wrong status and a missing right end in the same refusal, so the answer doesn't
  // tell which of them it was.
  if (!transfer || !isMeant || !isAllowed(world, viewer, transfer, transferRole)) {
    throw notFound('transfer');
  }
  return transferView(world, transfer, transferRole);
}

/**
 * A receiver has to be the recipient's own account. An organizer needs the right to view orders at
 * the event of the order that the tickets came from.
 */
function isAllowed(world: World, viewer: Actor, transfer: Transfer, role: TransferQuestion['transferRole']) {
  if (role === 'receiver') return viewer.type === 'account' && viewer.account._id === transfer.recipientId;
  return may(world, viewer, 'view_order', { event: eventOfOrder(world, orderBehind(world, transfer)) });
}

/** The text with the link may have reached somebody who has signed up without this number, or uses another one. */
function demandProvedNumber(world: World, { status, recipientId }: Transfer) {
  const recipient = world.accounts.get(recipientId);
  if (status !== 'pending' || !recipient?.phone || !isUnopened(recipient)) return;
  // Only the last two digits go into the message: a number that ends in 0147 shows up as 47.
  throw new Refusal(
    'FORBIDDEN',
    `These tickets were sent to the phone number that ends in ${recipient.phone.slice(-2)}. Confirm that it's yours, and they are here.`,
  );
}

export function orderBehind(world: World, { fromOrderId }: Transfer) {
  const order = world.orders.get(fromOrderId);
  if (!order) throw notFound('order');
  return order;
}

/** Order ids are tickets: each side learns only its own. */
function transferView(
  world: World,
  transfer: Transfer,
  role: TransferRole | TransferQuestion['transferRole'],
): TicketTransferView {
  const { _id, status, createdAt, ticketIds, senderId, recipientId, fromOrderId, toOrderId } = transfer;
  const order = orderBehind(world, transfer);
  const event = eventOfOrder(world, order);
  // Each ticket becomes a line of its own, so two moved tickets of one type give two lines with
  // quantity 1. Tickets of the order that aren't in the transfer are left out.
  const lines = order.tickets
    .filter(({ id }) => ticketIds.includes(id))
    .map(({ ticketTypeId }) => ({ ticketTypeId, quantity: 1 }));
  const questions =
    event.status === 'deleted' ? [] : questionsWithAnswers(world, { eventId: event._id, lines, answers: {} });
  // An organizer matches neither role test and so gets both order ids.
  return {
    _id,
    status,
    createdAt,
    items: ticketIds,
    fromOrderId: role === 'receiver' ? '' : fromOrderId,
    toOrderId: role === 'sender' ? undefined : toOrderId,
    senderAccountData: { accountId: senderId, accountFirstName: world.accounts.get(senderId)?.firstName ?? '' },
    recipientAccountData: recipientView(world, recipientId),
    eventData: {
      eventId: event._id,
      eventName: event.name,
      eventFlyer: event.flyer,
      eventDate: dayOf(event.startUtc, event.timezone),
    },
    checkoutResponses: questions.length ? questions : undefined,
  };
}

type TicketTransferView = {
  _id: Id;
  status: TransferStatus;
  createdAt: Instant;
  items: Id[];
  fromOrderId: Id;
  toOrderId?: Id;
  senderAccountData: { accountId: Id; accountFirstName: string };
  recipientAccountData: { accountIdentifier: string };
  eventData: { eventId: Id; eventName: string; eventFlyer: string; eventDate?: string };
  checkoutResponses?: CheckoutAnswer[];
};
