import type { Account } from '../accounts/records';
import { forgetFiles } from '../carts/questions';
import type { Id } from '../ids';
import type { World } from '../world';

/** The lists in which an entry goes with any person whom it names, in whatever role. */
const PERSONAL_LISTS = [
  'accountBlocks',
  'accountFollows',
  'attendeeLikes',
  'eventLikes',
  'feedReports',
  'groupFollows',
  'memberships',
  'notifications',
  'optIns',
  'pushTokens',
  'sentPushes',
  'signupAttributions',
  'termsAcceptances',
  'ticketUnlocks',
  'viewingTimes',
] as const satisfies (keyof World)[];

const TABLES_BY_ACCOUNT = [
  'accounts',
  'lastKnownLocations',
  'profileViews',
  'sharecutPayees',
  'spotifyLinks',
] as const satisfies (keyof World)[];

function removeOwned(table: Map<string, { accountId?: Id }>, ownerId: Id) {
  for (const [key, { accountId }] of table) if (accountId === ownerId) table.delete(key);
}

/** Orders stay in the organizers' books, without the person and without what they have answered. */
function anonymizePurchases(world: World, accountId: Id) {
  for (const order of world.orders.values()) if (order.accountId === accountId) order.accountId = undefined;
  for (const transfer of world.transfers.values()) {
    if (transfer.recipientId !== accountId) continue;
    forgetFiles(world, transfer);
    transfer.answers = undefined;
  }
  for (const cart of world.carts.values()) {
    if (cart.accountId !== accountId) continue;
    forgetFiles(world, cart);
    cart.answers = {};
  }
}

/** What the person wrote stays without a name, because others have replied to it. */
function removeReactions(world: World, accountId: Id) {
  const posts = [...world.feeds.values()].flatMap((feed) => feed.posts);
  for (const message of posts.flatMap((post) => [post, ...post.replies])) {
    message.reactions = message.reactions.filter((reaction) => reaction.accountId !== accountId);
  }
}

function removePicture(world: World, { _id, avi }: Account) {
  const uploadId = avi.slice(avi.lastIndexOf('/') + 1);
  if (world.uploads.get(uploadId)?.accountId !== _id) return;
  world.uploads.delete(uploadId);
  world.pictureLooks.delete(avi);
}

export function forgetPerson(world: World, account: Account) {
  const { _id } = account;
  for (const name of PERSONAL_LISTS) {
    const entries: object[] = world[name];
    Object.assign(world, { [name]: entries.filter((entry) => !Object.values(entry).includes(_id)) });
  }
  for (const name of TABLES_BY_ACCOUNT) world[name].delete(_id);
  removeOwned(world.codes, _id);
  removeOwned(world.pendingEvents, _id);
  anonymizePurchases(world, _id);
  removeReactions(world, _id);
  removePicture(world, account);
}
