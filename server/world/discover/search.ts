/*
 * Finds events, organizations and accounts for a typed query, and picks the featured events. A
 * search filters the world's records in memory, hands the matches to pageOf with a list of ranking
 * numbers, and turns one page of them into rows. The smaller number goes first and later numbers
 * break ties, so a condition that should lead is written negated: Number(!true) is 0. Searches by
 * text share one matcher, and both account searches share one page builder that also applies
 * privacy.
 */
import { fullName, getCurrencySymbol, getGroupAvi, hasEveryWord, plain, readPhoneNumber } from '@/domain';
import { isVisibleTo, showsDetailsTo } from '../accounts/privacy';
import type { Account } from '../accounts/records';
import { hasEnded, isLocationHidden, whereabouts } from '../events/events';
import type { Event } from '../events/records';
import type { Group } from '../groups/records';
import { countEventsAttended } from '../guests/guests';
import { type Paging, pageOf } from '../pages';
import type { World } from '../world';
import { eventSummary } from './eventSummary';
import { findEvents, isPublic, oneDatePerSeries } from './findEvents';

type Search = Paging & { searchQuery: string };

const MIN_LENGTH = 3;
const FEATURED = 6;

/** Tells whether some texts hold every word that was typed. */
function matcherOf(searchQuery: string) {
  // The length is measured on the plain form of the query. "ab" has 2 characters, fewer than 3, so
  // the matcher answers false for whatever it is given.
  const isLongEnough = plain(searchQuery).length >= MIN_LENGTH;
  // Joining lets the typed words be spread over several texts, one in the name and another in the
  // address. The line break keeps the end of one text from running into the start of the next, and
  // join turns null and undefined into nothing.
  return (...texts: (string | null | undefined)[]) => isLongEnough && hasEveryWord(texts.join('\n'), searchQuery);
}

function textsOf(event: Event) {
  const { name, venue, displayGroupName, lineup, description, shortDescription } = event;
  // A hidden location must stay out of the match, or a search for an address would reveal which
  // event takes place there.
  const place = isLocationHidden(event) ? [] : [venue?.name, venue?.address];
  return [name, ...place, displayGroupName, ...lineup.map((act) => act.name), description, shortDescription];
}

function eventRow(world: World, event: Event) {
  const card = eventSummary(world, event);
  // A price that is missing or 0 becomes "Free" below, and 12.5 in dollars becomes "From $12.50".
  const { id, url, name, flyer, flyerBlurHash, startUtc, endUtc, timezone, groupName, minTicketPrice: price } = card;
  const { accentColor, eventTitleFont, lightMode, shortDescription, multiSessionEvent, displayEndTime } = card;
  return {
    id,
    url,
    name,
    flyer,
    flyerBlurHash,
    startUtc,
    endUtc,
    timezone,
    displayEndTime,
    groupName,
    accentColor,
    eventTitleFont,
    lightMode,
    shortDescription,
    multiSessionEvent,
    groupImage: card.groupAvi,
    isVerified: card.groupVerified,
    venueName: whereabouts(event).venueName,
    startingTicketPriceCTA: price ? `From ${getCurrencySymbol(card.currency)}${price.toFixed(2)}` : 'Free',
  };
}

/** Past events come first where they are asked for. Names stand before other texts, and the nearest day first. */
export function searchEvents(
  world: World,
  { showPreviousEvents, ...search }: Search & { showPreviousEvents: boolean },
) {
  const matches = matcherOf(search.searchQuery);
  const found = [...world.events.values()].filter(
    (event) => isPublic(event) && (showPreviousEvents || !hasEnded(event)) && matches(...textsOf(event)),
  );
  // Series are reduced after the filter, so dates that don't match can't stand for their series.
  // Past starts are negated to put the latest first: starts at 1000 and 2000 become -1000 and
  // -2000, and the second one leads.
  const { items, nextCursor } = pageOf(oneDatePerSeries(world, found), search, (event) => [
    Number(!hasEnded(event)),
    Number(!matches(event.name)),
    Date.parse(event.startUtc) * (hasEnded(event) ? -1 : 1),
  ]);
  return { events: items.map((event) => eventRow(world, event)), nextCursor };
}

export const featuredEvents = (world: World) =>
  findEvents(world)
    .slice(0, FEATURED)
    .map((event) => {
      // Whatever is named here is renamed below or left out. The rest passes through, so a field
      // that is added to eventRow shows up here too.
      const { id, lightMode, venueName, groupImage, isVerified, flyerBlurHash, startingTicketPriceCTA, ...same } =
        eventRow(world, event);
      return {
        ...same,
        _id: id,
        lightmode: lightMode,
        venue: { name: venueName || undefined },
        displayGroupImage: groupImage,
      };
    });

export function searchOrganizations(world: World, search: Search) {
  const matches = matcherOf(search.searchQuery);
  const events = [...world.events.values()].filter(isPublic);
  // Counts public events only, so the number doesn't hint at unpublished ones.
  const countOf = ({ _id }: Group) => events.filter(({ groupId }) => groupId === _id).length;
  const found = [...world.groups.values()].filter(({ name, url }) => url && matches(name, url));
  // An exact url leads, then verified groups, then those with more events: 12 events give -12,
  // which stands before -3.
  const { items, nextCursor } = pageOf(found, search, (group) => [
    Number(group.url !== plain(search.searchQuery)),
    Number(!group.verified),
    -countOf(group),
  ]);
  const organizations = items.map((group) => ({
    name: group.name,
    url: group.url,
    avi: getGroupAvi(group),
    isVerified: group.verified,
    numberOfEvents: countOf(group),
  }));
  return { organizations, nextCursor };
}

/**
 * The count of attended events stays undefined for a viewer who may not see the account's details.
 */
function accountRow(world: World, account: Account, viewer?: Account) {
  return {
    _id: account._id,
    name: fullName(account),
    url: account.username,
    avi: account.avi,
    isVerified: account.vexoVerified,
    numberOfEvents: showsDetailsTo(account, viewer) ? countEventsAttended(world, account._id) : undefined,
  };
}

/**
 * Visibility is checked here and not in the callers' conditions, so neither account search can
 * skip it.
 */
function accountPage(
  world: World,
  isMeant: (account: Account) => boolean,
  { searchQuery = '', ...paging }: Paging & Partial<Search>,
  viewer?: Account,
) {
  const found = [...world.accounts.values()].filter(
    (account) => isMeant(account) && isVisibleTo(world, account, viewer),
  );
  const { items, nextCursor } = pageOf(found, paging, ({ username, vexoVerified }) => [
    Number(username !== plain(searchQuery)),
    Number(!vexoVerified),
  ]);
  return { accounts: items.map((account) => accountRow(world, account, viewer)), nextCursor };
}

export function searchAccounts(world: World, search: Search, viewer?: Account) {
  const matches = matcherOf(search.searchQuery);
  // Without a username a row has no profile to lead to.
  return accountPage(
    world,
    (account) => !!account.username && matches(account.username, fullName(account)),
    search,
    viewer,
  );
}

/** Whole numbers only: a part of one would list strangers. */
export function searchAccountsByPhone(world: World, { phone, ...paging }: Paging & { phone: string }, viewer: Account) {
  const wanted = readPhoneNumber(phone);
  // Without the check for a number, an input that can't be read could equal the missing phone of
  // an account.
  return accountPage(world, (account) => !!wanted && account.phone === wanted, paging, viewer);
}
