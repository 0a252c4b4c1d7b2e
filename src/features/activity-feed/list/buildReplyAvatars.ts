import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import type { FeedItem, OrganizerInfo } from '../FeedItem';
import { getActivityDisplayInfo } from '../model/display';

export type ReplyAvatar = { id: string; avatar: string };

const MAX_AVATARS = 5;

/** The first few people who replied, each of them once. */
export function buildReplyAvatars(replies: FeedItem[], organizerInfo?: OrganizerInfo): ReplyAvatar[] {
  const byAuthor = new Map<string, ReplyAvatar>();
  for (const reply of replies) {
    const { displayName, displayAvatar } = getActivityDisplayInfo(reply, organizerInfo);
    const author = reply.author.id || displayName;
    if (!byAuthor.has(author)) byAuthor.set(author, { id: reply.id, avatar: displayAvatar || DEFAULT_ACCOUNT_AVI });
  }
  return [...byAuthor.values()].slice(0, MAX_AVATARS);
}
