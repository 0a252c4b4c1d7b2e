import { getWebOrigins, newObjectId } from '@/domain';
import { hasBlocked } from '../accounts/privacy';
import type { Account } from '../accounts/records';
import type { Id } from '../ids';
import { now } from '../instants';
import { eventOfOrder } from '../orders/orderView';
import { ownTickets } from '../orders/ownTickets';
import { transfersOf } from '../orders/ticketViews';
import { tell } from '../outbox/outbox';
import { notFound, Refusal } from '../refusal';
import type { World } from '../world';
import type { Transfer } from './records';

type Sending = { orderId: Id; recipientId: Id; ticketIds: Id[] };

/** Sends all of these tickets or none. They stay the sender's until they are accepted. */
export function sendTickets(world: World, sender: Account, sending: Sending): Transfer {
  const { recipientId, ticketIds } = sending;
  const { order, tickets } = ownTickets(world, sender, sending);
  const known = transfersOf(world, order._id).find((transfer) => isSame(transfer, sending));
  if (known) return known;
  if (recipientId === sender._id) throw new Refusal('BAD_REQUEST', "You can't send tickets to yourself.");
  const recipient = world.accounts.get(recipientId);
  if (!recipient || hasBlocked(world, recipientId, sender._id)) throw notFound('account');
  if (hasBlocked(world, sender._id, recipientId)) {
    throw new Refusal('FORBIDDEN', `Unblock ${recipient.firstName} to send them tickets.`);
  }
  if (tickets.some(({ isTransferable }) => !isTransferable)) {
    throw new Refusal('CONFLICT', 'Some of these tickets can no longer be sent.');
  }

  const transfer: Transfer = {
    _id: newObjectId(),
    status: 'pending',
    createdAt: now(),
    senderId: sender._id,
    recipientId,
    fromOrderId: order._id,
    ticketIds,
  };
  world.transfers.set(transfer._id, transfer);
  const news = `${sender.firstName} sent you ${tickets.length === 1 ? 'a ticket' : `${tickets.length} tickets`} for ${eventOfOrder(world, order).name}`;
  const link = `${getWebOrigins().production}/orders?transfer=${transfer._id}`;
  tell(world, recipientId, { subject: news, body: `${news}. Accept here: ${link}` });
  return transfer;
}

/** Whether this is a second press, or another try after a lost answer. */
const isSame = (transfer: Transfer, { recipientId, ticketIds }: Sending) =>
  transfer.status === 'pending' &&
  transfer.recipientId === recipientId &&
  transfer.ticketIds.length === ticketIds.length &&
  ticketIds.every((id) => transfer.ticketIds.includes(id));
