import type { World } from '../world';
import type { Account } from './records';

export type AddressKind = 'email' | 'phone';

export const holderOf = (world: World, kind: AddressKind, address: string) =>
  [...world.accounts.values()].find((account) => account[kind] === address);

/** An invitation has made the account, and nobody has proved its address yet. */
export const isUnopened = ({ confirmed, passwordHash }: Account) => !confirmed && !passwordHash;

/** Gives what was sent or sold to an address to the account that has proved it. */
export function takeOver(world: World, account: Account, invited: Account) {
  for (const transfer of world.transfers.values()) {
    if (transfer.recipientId !== invited._id) continue;
    transfer.recipientId = account._id;
    if (transfer.senderId === account._id && transfer.status === 'pending') transfer.status = 'cancelled';
  }
  for (const order of world.orders.values()) if (order.accountId === invited._id) order.accountId = account._id;
  world.accounts.delete(invited._id);
}
