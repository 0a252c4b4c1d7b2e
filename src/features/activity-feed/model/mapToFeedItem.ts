import type { FeedItem, FeedItemMeta } from '../FeedItem';
import { areAllReactions, mapStreamReactionsToFeedReactions } from './reactions';
import { parseToEpochMs, type StreamActivity, type StreamReactions, type StreamUser } from './streamRecords';

type Group = { groupName?: string; groupImage?: string };
export type FeedSource = Group & { verb: string; source: StreamActivity; eventId: string };

function authorOf(user: string | StreamUser | null | undefined, otherId?: string): FeedItem['author'] {
  const { id, data }: StreamUser = typeof user === 'string' ? { id: user } : (user ?? {});
  const { name, image: avi, role, custom } = data ?? {};
  return { id: id || otherId || 'unknown', name, avi, verified: custom?.vexoVerified, role };
}

type Replies = { latestReactions?: StreamReactions; eventId: string; reverse?: boolean };

export function mapStreamCommentReplies({ latestReactions, eventId, reverse = true }: Replies) {
  const replies = (latestReactions?.comment ?? []).map((entry): FeedItem => {
    const reactions = mapStreamReactionsToFeedReactions(entry.latest_reactions, entry.own_reactions);
    return {
      id: `stream-reply:${entry.id}`,
      type: 'comment',
      author: authorOf(entry.user, entry.user_id),
      body: entry.data?.text ?? '',
      ts: parseToEpochMs(entry.created_at),
      isByOrganizer: entry.data?.isByOrganizer === true,
      reactions,
      replies: [],
      isReply: true,
      hasLoadedAllEmojiReactions: areAllReactions(reactions),
      meta: { streamActivityId: entry.id, reactionId: entry.id, eventId },
    };
  });
  return reverse ? replies.reverse() : replies;
}

const postOf = (source: StreamActivity, meta: Omit<FeedItemMeta, 'streamActivityId'>) => ({
  body: source.text ?? '',
  ts: parseToEpochMs(source.time),
  reactions: mapStreamReactionsToFeedReactions(source.latest_reactions, source.own_reactions),
  isByOrganizer: source.isByOrganizer === true,
  meta: {
    streamActivityId: source.id,
    verb: source.verb,
    object: source.object,
    foreignId: source.foreign_id,
    ...meta,
  },
});

export const mapStreamActivityToCommentFeedItem = (source: StreamActivity, eventId: string): FeedItem => ({
  ...postOf(source, { eventId, commentId: source.id }),
  id: `stream:${source.id}`,
  type: 'comment',
  author: authorOf(source.actor),
  replies: mapStreamCommentReplies({ latestReactions: source.latest_reactions, eventId }),
  replyToId: source.reply_to_id,
});

export const mapStreamActivityToAlertFeedItem = (source: StreamActivity, eventId: string): FeedItem => ({
  ...postOf(source, { eventId, alertType: source.verb }),
  id: `stream:${source.id}`,
  type: 'alert',
  author: { id: authorOf(source.actor).id },
});

const byOrganization = (source: StreamActivity, eventId: string, { groupName, groupImage }: Group) => ({
  author: { id: `group:${source.groupId}`, name: groupName, avi: groupImage, role: 'admin' },
  isByOrganizer: true,
  replies: mapStreamCommentReplies({ latestReactions: source.latest_reactions, eventId }),
});

export const mapTextBlastToFeedItem = (source: StreamActivity, eventId: string, group: Group): FeedItem => ({
  ...postOf(source, {
    eventId: source.eventId,
    groupId: source.groupId,
    textBlastId: source.textBlastId ?? '',
    campaignNumber: source.campaignNumber ? Number(source.campaignNumber) : undefined,
    source: source.source ?? 'event-dashboard',
    trackingLink: source.trackingLink ? { link: source.trackingLink, eventId: source.eventId } : undefined,
  }),
  ...byOrganization(source, eventId, group),
  id: `sms_blast:${source.id}`,
  type: 'blast',
});

export const mapEventAlertToFeedItem = (source: StreamActivity, eventId: string, group: Group): FeedItem => ({
  ...postOf(source, {
    eventId: source.eventId,
    groupId: source.groupId,
    eventAlertId: source.alertId ?? '',
    alertType: source.alertType ?? '',
  }),
  ...byOrganization(source, eventId, group),
  id: `event_alert:${source.id}`,
  type: 'alert',
});

export function mapToFeedItem({ verb, source, eventId, ...group }: FeedSource) {
  switch (verb) {
    case 'stream_comment':
      return mapStreamActivityToCommentFeedItem(source, eventId);
    case 'stream_alert':
      return mapStreamActivityToAlertFeedItem(source, eventId);
    case 'sms_blast':
      return mapTextBlastToFeedItem(source, eventId, group);
    case 'event_alert':
      return mapEventAlertToFeedItem(source, eventId, group);
    default:
      throw new Error(`Unknown source type: ${verb}`);
  }
}

const isActivity = (record: unknown): record is StreamActivity =>
  ['actor', 'verb', 'id'].every((key) => key in Object(record));

/** The items of a page. A record that can't be read is left out: it must not shut the feed for everybody. */
export const transformStreamActivities = (records: unknown[], eventId: string, onSkipped: (error: Error) => void) =>
  records.filter(isActivity).flatMap((source): FeedItem | [] => {
    try {
      const item = mapToFeedItem({ verb: source.verb === 'comment' ? 'stream_comment' : source.verb, source, eventId });
      return { ...item, hasLoadedAllEmojiReactions: areAllReactions(item.reactions) };
    } catch (error) {
      onSkipped(error as Error);
      return [];
    }
  });
