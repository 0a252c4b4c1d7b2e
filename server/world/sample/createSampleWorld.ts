import { createEmptyWorld, type World } from '../world';
import { addAccounts } from './accounts';
import { addDiscovery } from './discover/addDiscovery';
import { addMembershipTags } from './door';
import { addPendingEvents } from './editor';
import { addEvents } from './events/addEvents';
import { addFeed } from './feed';
import { addFollows } from './follows';
import { addGroups } from './groups';
import { addGuests } from './guests';
import { addMedia } from './media';
import { addNotifications } from './notifications';
import { addOrders } from './orders';
import { addProfiles } from './profiles';
import { addSwitches } from './switches';
import { addTransfers } from './transfers';
import { addWaitlist } from './waitlist';

/** Each step may build on those before it. */
const steps: ((world: World) => void)[] = [
  addSwitches,
  addAccounts,
  addGroups,
  addEvents,
  addPendingEvents,
  addFollows,
  addWaitlist,
  addOrders,
  addGuests,
  addTransfers,
  addDiscovery,
  // From here on everybody has their tickets.
  addFeed,
  addMembershipTags,
  addProfiles,
  addNotifications,
  addMedia,
];

/** The same people, places and nights at every start, with their dates around today. */
export function createSampleWorld(): World {
  const world = createEmptyWorld();
  for (const add of steps) add(world);
  return world;
}
