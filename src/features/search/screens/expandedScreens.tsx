/*
 * Provides the full pages for events, organizations and accounts, all drawn by the same page
 * component. Each one builds a form from the text in the route, passes the debounced text to a
 * paged query, and enables that query only once the text is long enough. The pages differ in what
 * a short text shows: events fall back to the featured ones, the other two have no rows to offer.
 * Events also carry a toggle for past events in the header.
 */
import { useState } from 'react';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useSearchEntitiesForm } from '../parts/SearchEntitiesInput';
import { pastEventsText } from '../parts/SearchResultSection';
import {
  type EventRow,
  rowOfFeaturedEvent,
  useGetFeaturedEvents,
  useSearchForInfiniteAccounts,
  useSearchForInfiniteEvents,
  useSearchForInfiniteOrganizations,
} from '../parts/searchProcedures';
import { SearchResultElement } from '../SearchResultElement';
import { ExpandedSearchViewPage } from './ExpandedSearchViewPage';

/**
 * Rows asked for per page: with 24, a third page begins after 48 rows.
 */
const EXPANDED_SEARCH_PAGE_LIMIT = 24;

type Props = { searchQuery: string };

export function SearchEventsScreen(props: Props) {
  const form = useSearchEntitiesForm(props.searchQuery);
  const { debouncedSearch: searchQuery, debouncedSearchLengthIsGreaterThanMinimum: enabled } = form;
  const [showPreviousEvents, setShowPreviousEvents] = useState(false);
  // showPreviousEvents is part of the query input, so pressing the toggle asks for a different
  // list instead of filtering the rows already loaded.
  const query = useSearchForInfiniteEvents(
    { searchQuery, limit: EXPANDED_SEARCH_PAGE_LIMIT, showPreviousEvents },
    { enabled },
  );
  // An empty list stands in until the featured events arrive, so the mapping below needs no check.
  const featured = useGetFeaturedEvents().data ?? [];

  // The enabled flag picks the rows and their eventType together, so a featured event is not
  // reported as a search hit. While it is false, rightIcon is false too, and the page puts its
  // empty view there to keep the header.
  return (
    <ExpandedSearchViewPage<EventRow>
      entityType="events"
      form={form}
      query={query}
      data={enabled ? query.events : featured.map(rowOfFeaturedEvent)}
      renderItem={(event) => (
        <SearchResultElement.Event
          event={event}
          searchQuery={searchQuery}
          eventType={enabled ? 'event' : 'featuredEvent'}
        />
      )}
      rightIcon={
        enabled && (
          <PressableScaled onPress={() => setShowPreviousEvents(!showPreviousEvents)}>
            <Header variants={['h6']} style={{ color: Colors.greyLight }}>
              {pastEventsText(showPreviousEvents)}
            </Header>
          </PressableScaled>
        )
      }
    />
  );
}

export function SearchOrganizationsScreen(props: Props) {
  const form = useSearchEntitiesForm(props.searchQuery);
  const { debouncedSearch: searchQuery, debouncedSearchLengthIsGreaterThanMinimum: enabled } = form;
  // With a short text the query is disabled and stays pending, so the page shows neither rows nor
  // "No results found".
  const query = useSearchForInfiniteOrganizations({ searchQuery, limit: EXPANDED_SEARCH_PAGE_LIMIT }, { enabled });
  return (
    <ExpandedSearchViewPage
      entityType="organizations"
      form={form}
      query={query}
      data={query.organizations}
      renderItem={(organization) => (
        <SearchResultElement.Organization organization={organization} searchQuery={searchQuery} />
      )}
    />
  );
}

export function SearchAccountsScreen(props: Props) {
  const form = useSearchEntitiesForm(props.searchQuery);
  const { debouncedSearch: searchQuery, debouncedSearchLengthIsGreaterThanMinimum: enabled } = form;
  // The same gate as for organizations: no request goes out until the debounced text reaches the
  // minimum length.
  const query = useSearchForInfiniteAccounts({ searchQuery, limit: EXPANDED_SEARCH_PAGE_LIMIT }, { enabled });
  return (
    <ExpandedSearchViewPage
      entityType="accounts"
      form={form}
      query={query}
      data={query.accounts}
      renderItem={(account) => <SearchResultElement.Account account={account} searchQuery={searchQuery} />}
    />
  );
}
