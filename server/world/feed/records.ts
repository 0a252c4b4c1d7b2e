import type { Id } from '../ids';
import type { Instant } from '../instants';

export type Emoji = { emoji: string; name: string; slug: string };
export type Reaction = Emoji & { _id: Id; accountId: Id };

/** What posts and replies have in common. Every list of the feed has its oldest entry first. */
export type Message = {
  _id: Id;
  authorId: Id;
  text: string;
  createdAt: Instant;
  isByOrganizer: boolean;
  reactions: Reaction[];
};

export type PostKind =
  | { verb: 'comment' }
  | { verb: 'sms_blast'; textBlastId: Id; campaignNumber: number; trackingLink?: string }
  | { verb: 'event_alert'; alertId: Id; alertType: string };

export type Post = Message & {
  kind: PostKind;
  /** Rises with each post of a feed. Pages are cut by it, so a cursor outlives the post it was taken from. */
  position: number;
  replies: Message[];
};

export type Feed = { posts: Post[]; lastPosition: number };

type FeedReport = { messageId: Id; reporterId: Id };

export const feedTables = () => ({
  /** By event. */
  feeds: new Map<Id, Feed>(),
  feedReports: [] as FeedReport[],
});
