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

export const isReplyFeedItem = ({ type, isReply }: FeedItem) => type === 'comment' && !!isReply;

/** What the server knows a post or a reply by. */
export const getActivityOrReplyIdFromFeedItem = ({ meta }: FeedItem) => meta.reactionId ?? meta.streamActivityId;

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
