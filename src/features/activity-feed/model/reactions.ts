import { callSentry } from '@/services/telemetry/sentry';
import type { EmojiChoice, EmojiReactionMetadata, EmojiReactionSummary, FeedReaction } from '../FeedItem';
import { GETSTREAM_RECENT_REACTIONS_LIMIT, type StreamReaction, type StreamReactions } from './streamRecords';

/** Stands for a reaction that the server hasn't confirmed yet. It is never sent. */
export const OPTIMISTIC_REACTION_ID = 'optimistic-id';

const areTexts = (list: unknown) => Array.isArray(list) && list.every((entry) => typeof entry === 'string');

export function isEmojiReactionMetadata(value: unknown): value is EmojiReactionMetadata {
  const { emoji, name, slug, userHasReacted, reactionIds, ownReactionIds = [] } = Object(value);
  return typeof userHasReacted === 'boolean' && [[emoji, name, slug], reactionIds, ownReactionIds].every(areTexts);
}

function choiceOf({ data }: StreamReaction): EmojiChoice | undefined {
  if (!data?.emoji) return undefined;
  return { emoji: data.emoji, name: data.name ?? data.emoji, slug: data.slug ?? data.name ?? data.emoji };
}

const including = (list: string[] = [], id: string) => (list.includes(id) ? list : [...list, id]);

function groupReactions(latest: StreamReaction[], own: StreamReaction[]) {
  const groups = new Map<string, FeedReaction>();

  function add(entry: StreamReaction, isOwn: boolean) {
    const choice = choiceOf(entry);
    if (!choice) return;
    const known = groups.get(choice.slug);
    const group: FeedReaction = known ?? {
      type: 'emoji',
      count: 0,
      userIds: [],
      usersData: entry.userData && [],
      data: { ...choice, reactionIds: [], ownReactionIds: [], userHasReacted: false },
    };
    groups.set(choice.slug, group);

    if (!group.userIds.includes(entry.user_id)) {
      group.count = group.userIds.push(entry.user_id);
      if (entry.userData && !(isOwn && known)) group.usersData?.push(entry.userData);
    }
    group.data.reactionIds = including(group.data.reactionIds, entry.id);
    if (!isOwn) return;
    group.data.ownReactionIds = including(group.data.ownReactionIds, entry.id);
    group.data.userHasReacted = true;
  }

  for (const entry of latest) add(entry, false);
  for (const entry of own) add(entry, true);
  return [...groups.values()];
}

export const mapStreamReactionsToFeedReactions = (latest?: StreamReactions, own?: StreamReactions) =>
  latest?.emoji ? groupReactions(latest.emoji, own?.emoji ?? []) : [];

/** Groups the full lists of an item, where the viewer's own reactions have to be among the latest. */
export function aggregateEmojiReactions(
  latest: StreamReaction[],
  own: StreamReaction[],
  { activityId }: { activityId: string },
) {
  for (const entry of own) {
    const emoji = choiceOf(entry)?.slug;
    if (!emoji || latest.some((other) => choiceOf(other)?.slug === emoji)) continue;
    console.warn('[aggregateEmojiReactions] Own reaction not found in latest_reactions');
    const totals = { totalLatestReactions: latest.length, totalOwnReactions: own.length };
    callSentry((sentry) =>
      sentry.captureMessage('Reaction data inconsistency: own reaction not in latest_reactions', {
        level: 'warning',
        tags: { component: 'reactionHelpers', operation: 'aggregateEmojiReactions' },
        extra: { activityId, emoji, reactionId: entry.id, ...totals },
      }),
    );
  }
  return groupReactions(latest, own).map(({ usersData, ...group }): FeedReaction => group);
}

export const countReactions = (groups: { count: number }[]) => groups.reduce((sum, { count }) => sum + count, 0);

export const areAllReactions = (groups: FeedReaction[]) => countReactions(groups) < GETSTREAM_RECENT_REACTIONS_LIMIT;

/** An item's emoji: the viewer's own first, then the most popular. */
export const mapAndSortEmojiReactions = (groups?: FeedReaction[]): EmojiReactionSummary[] =>
  (Array.isArray(groups) ? groups : [])
    .filter(({ type, data }) => type === 'emoji' && isEmojiReactionMetadata(data))
    .map(({ data, count, usersData }) => ({ ...data, ownReactionIds: data.ownReactionIds ?? [], count, usersData }))
    .sort(
      (a, b) =>
        Number(b.userHasReacted) - Number(a.userHasReacted) || b.count - a.count || a.name.localeCompare(b.name),
    );

export const ownReactionId = (groups: FeedReaction[], slug: string) =>
  groups.find(({ data }) => data.slug === slug)?.data.ownReactionIds?.[0];

export function optimisticallyAddReaction(
  groups: FeedReaction[],
  { emoji, name, slug }: EmojiChoice,
  id = OPTIMISTIC_REACTION_ID,
): FeedReaction[] {
  const group = groups.find(({ data }) => data.slug === slug);
  if (group?.data.userHasReacted) return groups;
  const reactionIds = including(group?.data.reactionIds, id);
  const data = { emoji, name, slug, reactionIds, ownReactionIds: [id], userHasReacted: true };
  return [
    { type: 'emoji', userIds: [], ...group, count: (group?.count ?? 0) + 1, data },
    ...groups.filter((other) => other !== group),
  ];
}

export const optimisticallyRemoveReaction = (groups: FeedReaction[], id: string): FeedReaction[] =>
  groups.flatMap((group) => {
    const { count, data } = group;
    if (!data.reactionIds.includes(id)) return group;
    if (count <= 1) return [];
    const [reactionIds, ownReactionIds] = [data.reactionIds, data.ownReactionIds].map((ids = []) =>
      ids.filter((other) => other !== id),
    );
    return { ...group, count: count - 1, data: { ...data, reactionIds, ownReactionIds, userHasReacted: false } };
  });

/** The same groups, in which the viewer's reaction with one emoji has this id, or is missing. */
export function withOwnReaction(groups: FeedReaction[], choice: EmojiChoice, id: string | undefined) {
  const heldId = ownReactionId(groups, choice.slug);
  if (heldId === id) return groups;
  const others = heldId ? optimisticallyRemoveReaction(groups, heldId) : groups;
  return id ? optimisticallyAddReaction(others, choice, id) : others;
}
