import type { ReactorUser } from '../FeedItem';

/** The server sends this many of an item's reactions, and of its replies. Fewer than that are all there are. */
export const GETSTREAM_RECENT_REACTIONS_LIMIT = 5;

export interface StreamUser {
  id?: string;
  data?: { name?: string; image?: string; role?: string; custom?: { vexoVerified?: boolean } };
}

/** Reactions by kind, the newest first. Replies travel as reactions of the kind "comment". */
export type StreamReactions = { emoji?: StreamReaction[]; comment?: StreamReaction[] };

type WithReactions = { latest_reactions?: StreamReactions; own_reactions?: StreamReactions };

export interface StreamReaction extends WithReactions {
  id: string;
  user_id: string;
  user?: StreamUser;
  userData?: ReactorUser;
  data?: { emoji?: string; name?: string; slug?: string; text?: string; isByOrganizer?: boolean };
  created_at?: string;
}

export interface StreamActivity extends WithReactions {
  id: string;
  actor: string | StreamUser | null;
  verb: string;
  object?: string;
  foreign_id?: string;
  text?: string;
  time?: string;
  reply_to_id?: string;
  isByOrganizer?: boolean;
  eventId?: string;
  groupId?: string;
  textBlastId?: string;
  campaignNumber?: string | number;
  source?: string;
  trackingLink?: string;
  alertId?: string;
  alertType?: string;
}

/** A time without a zone is in UTC. */
export function parseToEpochMs(time?: number | Date | string) {
  if (typeof time === 'number') return time;
  if (time instanceof Date) return time.getTime();
  // Some engines would make a date of "next 5", so only ISO times are read.
  if (!time || !/^\d{4}-\d\d-\d\dT/.test(time)) return Number.NaN;
  return Date.parse(/(Z|[+-]\d\d:\d\d)$/.test(time) ? time : `${time}Z`);
}

/** A page's `next` is a cursor, or a link that holds one. */
export function parseStreamCursor(next?: string) {
  if (!next) return undefined;
  if (!next.startsWith('/api/v1') && !next.startsWith('http')) return next;
  return new URLSearchParams(next.split('#')[0].split('?')[1]).get('id_lt') || next;
}
