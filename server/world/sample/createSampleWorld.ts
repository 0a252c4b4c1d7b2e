import { createEmptyWorld, type World } from '../world';
import { addAccounts, addFollows, addProfiles } from './community/accounts';
import { addFeed } from './community/feed';
import { addNotifications } from './community/notifications';
import { addOptIns } from './community/optIns';
import { addSharecuts } from './community/sharecuts';
import { addDiscovery } from './discover/addDiscovery';
import { addEvents } from './events/addEvents';
import { addCategories } from './home/categories';
import { addPlaylists } from './home/playlists';
import { addSpotify } from './home/spotify';
import { addMedia } from './media';
import { addOrders } from './orders/orders';
import { addTransfers } from './orders/transfers';
import { addWaitlist } from './orders/waitlist';
import { addMembershipTags } from './organizers/door';
import { addPendingEvents } from './organizers/editor';
import { addFinance } from './organizers/finance';
import { addGroups } from './organizers/groups';
import { addGuests } from './organizers/guests';
import { addOrganizer } from './organizers/organizer';
import { addSwitches } from './switches';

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
  addOrganizer,
  addFinance,
  addFeed,
  addMembershipTags,
  addProfiles,
  addSharecuts,
  addNotifications,
  addOptIns,
  addMedia,
  addCategories,
  addPlaylists,
  addSpotify,
];

/** The same people, places and nights at every start, with their dates around today. */
export function createSampleWorld(): World {
  const world = createEmptyWorld();
  for (const add of steps) add(world);
  return world;
}
