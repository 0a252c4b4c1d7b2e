import type { World } from '../../world';
import { accountIdOf } from '../ids';

const VIEWS = { ada: 1500, vera: 12_400, cleo: 212, dan: 640, olivia: 3180, petra: 96, henry: 48 };

export function addProfiles(world: World) {
  for (const [handle, views] of Object.entries(VIEWS)) world.profileViews.set(accountIdOf(handle), views);
  world.accountBlocks.push({ blockerId: accountIdOf('xenia'), blockedId: accountIdOf('ada') });
}
