/*
 * Wraps the search procedures of the tRPC client in React Query hooks, single-page or infinite,
 * and takes its types from the router so that they follow the server's. The infinite hooks return
 * the usual query result plus one flat list of records. Featured events come from another
 * procedure in another shape, and rowOfFeaturedEvent turns them into the EventRow that found
 * events already fit.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { DEFAULT_EVENT_PAGE_TITLE_FONT } from '@/domain/events/titleFonts';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

type Inputs = RouterInputs['search'];
export type EventSearchResult = RouterOutputs['search']['searchForEvents']['events'][number];
export type OrganizationSearchResult = RouterOutputs['search']['searchForOrganizations']['organizations'][number];
export type FeaturedEvent = RouterOutputs['events']['fetchFeaturedEvents'][number];

type Extras = 'flyerBlurHash' | 'startingTicketPriceCTA';
/** An event that was found, or a featured one. */
export type EventRow = Omit<EventSearchResult, Extras> & Partial<Pick<EventSearchResult, Extras>>;

const { searchForEvents, searchForOrganizations, searchForAccounts } = trpc.search;

export const useSearchForEvents = (input: Inputs['searchForEvents'], options?: QueryChoices) =>
  useQuery(searchForEvents.queryOptions(input, options));

export const useSearchForOrganizations = (input: Inputs['searchForOrganizations'], options?: QueryChoices) =>
  useQuery(searchForOrganizations.queryOptions(input, options));

/**
 * Gives a list even before the first page arrives: no data yields an empty array, and pages of 24
 * and 5 records yield 29 in page order. The flat array is made anew on each render, so do not rely
 * on its identity in dependency lists.
 */
export function useSearchForInfiniteEvents(input: Inputs['searchForEvents'], options?: QueryChoices) {
  // Our getNextPageParam comes after the caller's options and therefore cannot be overridden by
  // them.
  const query = useInfiniteQuery(searchForEvents.infiniteQueryOptions(input, { ...options, getNextPageParam }));
  return { ...query, events: query.data?.pages.flatMap((page) => page.events) ?? [] };
}

export function useSearchForInfiniteOrganizations(input: Inputs['searchForOrganizations'], options?: QueryChoices) {
  const query = useInfiniteQuery(searchForOrganizations.infiniteQueryOptions(input, { ...options, getNextPageParam }));
  return { ...query, organizations: query.data?.pages.flatMap((page) => page.organizations) ?? [] };
}

export function useSearchForInfiniteAccounts(input: Inputs['searchForAccounts'], options?: QueryChoices) {
  const query = useInfiniteQuery(searchForAccounts.infiniteQueryOptions(input, { ...options, getNextPageParam }));
  return { ...query, accounts: query.data?.pages.flatMap((page) => page.accounts) ?? [] };
}

export const useGetFeaturedEvents = () => useQuery(trpc.events.fetchFeaturedEvents.queryOptions());

/**
 * Renamed fields are taken out first so that their old names do not leak into the row. The ??
 * fallbacks replace only null and undefined: a lightmode of false stays, and a missing venue name
 * becomes 'No Location'. Featured events are always marked unverified here.
 */
export const rowOfFeaturedEvent = ({ _id, lightmode, venue, displayGroupImage, ...same }: FeaturedEvent): EventRow => ({
  ...same,
  id: _id,
  eventTitleFont: same.eventTitleFont ?? DEFAULT_EVENT_PAGE_TITLE_FONT,
  lightMode: lightmode ?? false,
  isVerified: false,
  venueName: venue.name ?? 'No Location',
  groupImage: displayGroupImage,
});
