import { SAMPLE_MEMBERSHIP_TAGS } from '@/domain';
import { DAY_IN_MINUTES, minutesFromNow } from '../../instants';
import type { World } from '../../world';
import { accountIdOf, eventIdOf, groupIdOf } from '../ids';

export function addMembershipTags(world: World) {
  const season = { groupId: groupIdOf('harbour-nights'), description: 'Harbour Nights season pass' };
  world.membershipTags.push(
    {
      ...season,
      ...SAMPLE_MEMBERSHIP_TAGS.good,
      holder: 'Maya Lindqvist',
      expiresAt: minutesFromNow(200 * DAY_IN_MINUTES),
    },
    {
      ...season,
      ...SAMPLE_MEMBERSHIP_TAGS.lapsed,
      holder: 'Leo Castellanos',
      expiresAt: minutesFromNow(-30 * DAY_IN_MINUTES),
    },
  );
}

/** The ids of the orders that door staff practise on: each is what its ticket's code holds. */
export function practiceOrders(world: World) {
  const orders = [...world.orders.values()].filter(({ eventId }) => eventId === eventIdOf('neon-harbour'));
  const of = (handle: string) => orders.find(({ accountId }) => accountId === accountIdOf(handle))?._id;
  return {
    'one ticket': of('tess-oconnor'),
    'two tickets': of('theo-papadakis'),
    'three tickets, two of them in': of('tariq-aziz'),
    'tickets outside their time': of('tomas-rivera'),
    'sold at the door': orders.find(({ isTapToPayOrder }) => isTapToPayOrder)?._id,
  };
}
