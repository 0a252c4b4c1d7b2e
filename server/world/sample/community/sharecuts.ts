import { eventById } from '../../events/events';
import { affiliate } from '../../sharecuts/sharecuts';
import type { World } from '../../world';
import { accountIdOf, eventIdOf } from '../ids';

/** Ada's link has brought some of the first buyers. She has connected no card yet. */
export function addSharecuts(world: World) {
  const eventId = eventIdOf('kinetic');
  const link = affiliate(world, eventById(world, eventId), accountIdOf('ada'));
  link.clicks = 42;
  const carts = [...world.carts.values()].filter((cart) => cart.eventId === eventId);
  for (const cart of carts.slice(0, 5)) cart.affiliatePublicId = link.code;
}
