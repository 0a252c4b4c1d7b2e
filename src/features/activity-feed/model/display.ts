import { formatDistanceStrict } from 'date-fns';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { MINUTE_MS } from '@/domain/units';
import type { FeedItem, OrganizerInfo } from '../FeedItem';

export type ActivityDisplayInfo = { displayName: string; displayAvatar?: string | null; isVerified: boolean };

export function getActivityDisplayInfo(item?: FeedItem, organizer?: OrganizerInfo): ActivityDisplayInfo {
  if (organizer && (!item || item.isByOrganizer)) {
    return { displayName: organizer.name, displayAvatar: organizer.image, isVerified: organizer.isVerified };
  }
  const { name, avi, verified } = item?.author ?? {};
  return { displayName: name ?? 'Anonymous User', displayAvatar: avi || DEFAULT_ACCOUNT_AVI, isVerified: !!verified };
}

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

/** A phone's clock may be behind the server's: what was posted "in the future" is new. */
export function formatPostTime(ts: number, now: Date) {
  if (Number.isNaN(ts)) return '';
  return +now - ts < MINUTE_MS ? 'just now' : formatDistanceStrict(ts, now, { addSuffix: true });
}

/** Keeps the paragraphs that people typed, and drops what their keyboards left between them. */
export const normalizeActivityText = (text: string) =>
  text
    .trim()
    .replace(/[ \t]*\n[ \t]*/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .replace(/[ \t]+/g, ' ');
