import { applyLinkUpdate, type CustomLinkUpdate, type GroupLink } from '@/domain';
import type { Group } from '../groups/records';
import { Refusal } from '../refusal';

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
