import { type FOLLOWING_STATUS, getWebOrigins, type Neighborhood, type SortOption } from '@/domain';
import type { Account } from '../accounts/records';
import { eventById, hasEnded } from '../events/events';
import type { Event } from '../events/records';
import { followsGroup } from '../groups/groups';
import { isUnlocked, type Visitor } from '../guests/eventLocks';
import { friendsGoing, ticketsSold } from '../guests/guests';
import type { Id } from '../ids';
import { mailSupport } from '../outbox/outbox';
import type { Paging, Rank } from '../pages';
import type { World } from '../world';
import { areaOf, type Coordinates, neighborhoodOf } from './area';
import { eventSummaries, feedPage } from './eventSummary';
import { type EventFilter, findEvents, trendingRank } from './findEvents';
import { isOfInterest } from './interests';
import type { EventReport } from './records';

type Following = (typeof FOLLOWING_STATUS)[number];
type Question = Omit<EventFilter, 'area'> &
  Paging & {
    sort: SortOption;
    where: string;
    coordinates?: Coordinates;
    maxRadius: number | 'infinity';
    neighborhoods: Neighborhood[];
    following?: Following;
  };

const isInNetwork = (world: World, event: Event, viewer: Account | undefined, following: Following) =>
  (following !== 'Accounts' && followsGroup(world, event, viewer)) ||
  (following !== 'Groups' && friendsGoing(world, event, viewer).length > 0);

function answering(world: World, question: Question, viewer?: Account) {
  const area = areaOf(question);
  if (area === 'unknown') return [];
  const { neighborhoods, following } = question;
  return findEvents(world, { ...question, area: area === 'anywhere' ? undefined : area })
    .filter((event) => !neighborhoods.length || neighborhoods.some((name) => name === neighborhoodOf(event)))
    .filter((event) => !following || isInNetwork(world, event, viewer, following));
}

const RANKS: Record<SortOption, (world: World, event: Event) => Rank> = {
  Trending: trendingRank,
  // An id begins with the second in which it was made.
  Newest: (_world, { _id, startUtc }) => [-Number.parseInt(_id.slice(0, 8), 16), Date.parse(startUtc)],
  Largest: (world, { _id, startUtc }) => [-ticketsSold(world, _id), Date.parse(startUtc)],
};

export const exploreFeed = (world: World, question: Question, viewer?: Account) =>
  feedPage(world, answering(world, question, viewer), {
    ...question,
    viewer,
    rankOf: (event) => RANKS[question.sort](world, event),
  });

/** After the editors' choices comes what the viewer's own people do, then the kinds they picked; the trend fills the rest. */
export function recommendedFeed(world: World, question: Question, viewer?: Account) {
  const events = answering(world, question, viewer);
  const picked = new Set(events.filter((event) => isInNetwork(world, event, viewer, 'All')).map(({ _id }) => _id));
  const rankOf = (event: Event) => {
    const [spot, ...trend] = trendingRank(world, event);
    return [spot, Number(!picked.has(event._id)), Number(!isOfInterest(world, event, viewer)), ...trend];
  };
  const page = feedPage(world, events, { ...question, viewer, rankOf });
  for (const card of page.events) card.isRecommendedEvent = picked.has(card.id);
  return page;
}

/** Latest saved first. */
export const savedEventIds = (world: World, accountId: Id) =>
  world.eventLikes.flatMap((like) => (like.accountId === accountId ? like.eventId : [])).reverse();

/** Anybody can save a locked event by its id, so its card is only for those who have given the password. */
export function savedEvents(world: World, visitor: Visitor & { account: Account }) {
  const events = savedEventIds(world, visitor.account._id)
    .flatMap((id) => world.events.get(id) ?? [])
    .filter((event) => event.status === 'live' && !hasEnded(event) && isUnlocked(world, event, visitor));
  return eventSummaries(world, events, visitor.account);
}

/** Visitors and door staff report without an account. */
export function reportEvent(world: World, { eventId, accountId, reason, explanation }: EventReport) {
  const { name, url } = eventById(world, eventId);
  mailSupport(world, {
    subject: `${name} was reported: ${reason}`,
    body: [explanation, `${getWebOrigins().production}/e/${url}`].filter(Boolean).join('\n\n'),
    replyTo: world.accounts.get(accountId ?? '')?.email,
  });
}
