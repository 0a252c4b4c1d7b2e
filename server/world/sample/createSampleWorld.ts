import { createEmptyWorld, type World } from '../world';
import { addAccounts } from './accounts';
import { addDiscovery } from './discover/addDiscovery';
import { addMembershipTags } from './door';
import { addPendingEvents } from './editor';
import { addEvents } from './events/addEvents';
import { addFeed } from './feed';
import { addFinance } from './finance';
import { addFollows } from './follows';
import { addGroups } from './groups';
import { addGuests } from './guests';
import { addCategories } from './home/categories';
import { addPlaylists } from './home/playlists';
import { addSpotify } from './home/spotify';
import { addMedia } from './media';
import { addNotifications } from './notifications';
import { addOptIns } from './optIns';
import { addOrders } from './orders';
import { addOrganizer } from './organizer';
import { addProfiles } from './profiles';
import { addSharecuts } from './sharecuts';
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
