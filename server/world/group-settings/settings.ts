import { applyLinkUpdate, type CustomLinkUpdate, type GroupLink } from '@/domain';
import type { Account } from '../accounts/records';
import { groupById } from '../groups/groups';
import type { Group } from '../groups/records';
import { demand } from '../groups/rights';
import type { Id } from '../ids';
import { DAY_IN_MINUTES, minutesFromNow, now } from '../instants';
import { demandOwnUpload } from '../pictures/uploads';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { Renaming } from './records';

const DAYS_BETWEEN_NAMES = 14;

type Pictures = 'aviLocation' | 'header';
type Contacts = 'contactEmail' | 'contactPhone' | 'instagram' | 'twitter' | 'linkedIn' | 'website';
type Updates = Partial<Pick<Group, 'name' | 'url' | 'bio' | 'displayAttendeeCount' | Pictures | Contacts>>;

export function editableGroup(world: World, account: Account, groupId: Id): Group {
  demand(world, { type: 'account', account }, 'edit_group_settings', { groupId });
  return groupById(world, groupId);
}

/** Whether no other organization has this address. */
export const isUrlFreeFor = (world: World, group: Group, url: string) =>
  ![...world.groups.values()].some((other) => other.url === url && other._id !== group._id);

/** Going back to the former name neither waits for the term nor starts a new one. */
function renamingTo(world: World, group: Group, name: string): Renaming {
  const last = world.renamings.get(group._id);
  if (name === last?.formerName) return { ...last, formerName: group.name };
  if (last && now() < last.newNameFrom) {
    throw new Refusal(
      'BAD_REQUEST',
      `Your organization name can only be changed once every ${DAYS_BETWEEN_NAMES} days.`,
    );
  }
  return { formerName: group.name, newNameFrom: minutesFromNow(DAYS_BETWEEN_NAMES * DAY_IN_MINUTES) };
}

export function updateGroupSettings(world: World, account: Account, groupId: Id, updates: Updates) {
  const group = editableGroup(world, account, groupId);
  const { name, url } = updates;
  if (url && !isUrlFreeFor(world, group, url)) throw new Refusal('CONFLICT', 'That URL is taken.');
  for (const picture of ['aviLocation', 'header'] as const) {
    const address = updates[picture];
    if (address !== undefined && address !== group[picture]) demandOwnUpload(world, account._id, address);
  }
  if (name && name !== group.name) world.renamings.set(groupId, renamingTo(world, group, name));

  Object.assign(group, updates);
  for (const handle of ['instagram', 'twitter'] as const) group[handle] = group[handle].replace(/^@/, '');
}

const isSame = (one: GroupLink, other: GroupLink) => one.title === other.title && one.url === other.url;

function hitsItsLink(links: GroupLink[], update: CustomLinkUpdate) {
  if (update.action === 'create') return true;
  const link = links.at(update.index);
  // An edit whose answer got lost may be sent again.
  const isRepeated = update.action === 'update' && !!link && isSame(link, update);
  return !!link && (!update.was || isSame(link, update.was) || isRepeated);
}

export function updateCustomLinks(group: Group, update: CustomLinkUpdate) {
  if (!hitsItsLink(group.links, update)) {
    throw new Refusal('CONFLICT', 'The links have changed in the meantime. Please check the list and try again.');
  }
  group.links = applyLinkUpdate(group.links, update);
  return { groupId: group._id, links: group.links };
}
