import { hasEveryWord, holdsNumber, plain, pluralize } from '@/domain';
import { accountIdentifier } from '../accounts/accounts';
import type { Event } from '../events/records';
import { isRsvp } from '../orders/orderView';
import type { Order } from '../orders/records';
import { type Paging, pageOf } from '../pages';
import type { World } from '../world';
import { admissionsOf, ordersOfEvents } from './sales';

/**
 * An event's orders, the newest first, found by their buyer's name or e-mail address, by what stands in place of a name,
 * or by their number. The order whose number was typed in full comes before all.
 */
export function orderList(world: World, event: Event, { search = '', ...paging }: Paging & { search?: string }) {
  const buyerOf = ({ accountId = '' }: Order) => world.accounts.get(accountId);
  const found = ordersOfEvents(world, [event]).filter((order) => {
    const { firstName, lastName, email, phone } = buyerOf(order) ?? {};
    return (
      hasEveryWord([firstName, lastName, email, `#${order.number}`].join(' '), search) ||
      (!firstName && !lastName && holdsNumber(phone, search))
    );
  });
  const { items, nextCursor } = pageOf(found, paging, ({ createdAt, number }) => [
    Number(String(number) !== plain(search)),
    -Date.parse(createdAt),
    -number,
  ]);

  const orders = items.map((order) => {
    const { firstName = '', lastName = '', avi = '' } = buyerOf(order) ?? {};
    const totalItems = admissionsOf([order]).length;
    return {
      _id: order._id,
      orderId: order._id,
      orderNumber: order.number,
      // Who has never signed up is known by their address alone.
      firstName: firstName || lastName ? firstName : accountIdentifier(world, order.accountId),
      lastName,
      avi,
      totalItems,
      identifier: pluralize(isRsvp(world, order) ? 'RSVP' : 'Ticket', totalItems),
      isTapToPayOrder: !!order.isTapToPayOrder,
    };
  });
  return { orders, nextCursor };
}
