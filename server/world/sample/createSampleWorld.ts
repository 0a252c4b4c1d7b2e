import { createEmptyWorld, type World } from '../world';
import { addAccounts } from './accounts';
import { addEvents } from './events/addEvents';
import { addFeed } from './feed';
import { addFollows } from './follows';
import { addGroups } from './groups';
import { addGuests } from './guests';
import { addOrders } from './orders';
import { addSwitches } from './switches';
import { addTransfers } from './transfers';
import { addWaitlist } from './waitlist';

/** Each step may build on those before it. */
const steps: ((world: World) => void)[] = [
  addSwitches,
  addAccounts,
  addGroups,
  addEvents,
  addFollows,
  addWaitlist,
  addOrders,
  addGuests,
  addTransfers,
  // From here on everybody has their tickets.
  addFeed,
];

/** The same people, places and nights at every start, with their dates around today. */
export function createSampleWorld(): World {
  const world = createEmptyWorld();
  for (const add of steps) add(world);
  return world;
}
