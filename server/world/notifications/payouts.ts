import type { Group } from '../groups/records';
import type { World } from '../world';
import { payoutsNotice } from './notices';
import { notifyTeam } from './notifications';

/** The payment provider has stopped an organization's payouts. Only its owners can mend that. */
export function disablePayouts(world: World, group: Group) {
  if (!group.canInitiatePayouts) return;
  group.canInitiatePayouts = false;
  notifyTeam(world, { groupId: group._id }, ['owner'], payoutsNotice(group));
}
