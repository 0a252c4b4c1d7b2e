/** One person in the list of those who reacted. */
export interface ReactorUser {
  accountId: string;
  name: string;
  avi?: string;
  instagramUsername?: string;
  numberOfEventsAttended: number;
  createdAt: string;
  isFollowing: boolean;
}

export type EmojiChoice = { emoji: string; name: string; slug: string };

export interface EmojiReactionMetadata extends EmojiChoice {
  reactionIds: string[];
  ownReactionIds?: string[];
  userHasReacted: boolean;
}

/** All who reacted to an item with one emoji. */
export interface FeedReaction {
  type: 'emoji';
  count: number;
  userIds: string[];
  usersData?: ReactorUser[];
  data: EmojiReactionMetadata;
}

export type EmojiReactionSummary = Required<EmojiReactionMetadata> & Pick<FeedReaction, 'count' | 'usersData'>;

export interface FeedItemMeta {
  /** What the server knows the item by. Of a reply it is its `reactionId`. */
  streamActivityId: string;
  reactionId?: string;
  eventId?: string;
  groupId?: string;
  verb?: string;
  object?: string;
  foreignId?: string;
  commentId?: string;
  alertType?: string;
  eventAlertId?: string;
  textBlastId?: string;
  campaignNumber?: number;
  source?: string;
  trackingLink?: { link: string; eventId?: string };
}

/** A post of an event's feed, or a reply to one. */
export interface FeedItem {
  id: string;
  type: 'comment' | 'alert' | 'blast';
  author: { id: string; name?: string; avi?: string; verified?: boolean; role?: string };
  body: string;
  /** Milliseconds since 1970; NaN when the server's time can't be read. */
  ts: number;
  /** The replies known so far, the oldest first. */
  replies?: FeedItem[];
  replyToId?: string;
  reactions: FeedReaction[];
  isByOrganizer: boolean;
  isReply?: boolean;
  meta: FeedItemMeta;
  hasLoadedAllEmojiReactions?: boolean;
  isLoadingMoreEmojiReactions?: boolean;
  hasLoadedAllReplies?: boolean;
  isLoadingMoreReplies?: boolean;
}

export const isReplyFeedItem = ({ type, isReply }: FeedItem) => type === 'comment' && !!isReply;

/** What the server knows a post or a reply by. */
export const getActivityOrReplyIdFromFeedItem = ({ meta }: FeedItem) => meta.reactionId ?? meta.streamActivityId;

/** The organization, which speaks for everybody who posts in its name. */
export type OrganizerInfo = { name: string; image?: string | null; isVerified: boolean };
