/*
 * Searches events, organizations and accounts at once for the same text and stacks one section per
 * kind. The three queries stay independent, so each section loads, fails or fills on its own. Only
 * when all of them are idle without a single row does one message replace the sections: a failure
 * if some query failed, otherwise the empty state. The parent owns the text and the past events
 * toggle, and decides when the text is long enough to mount this component.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactElement } from 'react';
import { useSearchForAccounts } from '@/services/api/data/useSearchForAccounts';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useNavigateToSearch } from '@/shell/navigation/go/discover';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { FLYER_RADIUS } from '../parts/ResultRow';
import {
  EmptySearchListPlaceholder,
  type EntityType,
  LoadingSearchResultList,
  pastEventsText,
  SearchResultSection,
  type SearchResultSectionProps,
  TITLES,
} from '../parts/SearchResultSection';
import { useSearchForEvents, useSearchForOrganizations } from '../parts/searchProcedures';
import { SearchResultElement } from '../SearchResultElement';

// An empty result stands near the field, where the keyboard leaves it in sight.
const AT_THE_TOP = { flexGrow: 0 };

interface Props {
  searchQuery: string;
  showPreviousEvents: boolean;
  onTogglePast: () => void;
  clearSearch: () => void;
}

export function SearchResults({ searchQuery, showPreviousEvents, onTogglePast, clearSearch }: Props) {
  const eventsQuery = useSearchForEvents({ searchQuery, showPreviousEvents });
  const organizationsQuery = useSearchForOrganizations({ searchQuery });
  const accountsQuery = useSearchForAccounts({ searchQuery });
  // Until a query has data its list counts as empty, so the check below also looks at isFetching
  // to tell "not answered yet" from "nothing found".
  const events = eventsQuery.data?.events ?? [];
  const organizations = organizationsQuery.data?.organizations ?? [];
  const accounts = accountsQuery.data?.accounts ?? [];

  const queries = [eventsQuery, organizationsQuery, accountsQuery];
  // One query still fetching, or one row of any kind, is enough to keep the sections. With no
  // events, no organizations and a failed accounts query, the failure takes the whole place, since
  // "No results found" would claim more than is known.
  if (queries.every(({ isFetching }) => !isFetching) && !events.length && !organizations.length && !accounts.length) {
    // Only the failed queries are fetched again on retry; the ones that answered with nothing keep
    // their answer. The error shown is that of the first failed query in the order above.
    const failed = queries.filter((query) => failureOf(query));
    if (!failed.length) return <EmptySearchListPlaceholder clearSearch={clearSearch} />;
    return (
      <LoadFailure error={failed[0].error} onRetry={() => failed.map((query) => query.refetch())} style={AT_THE_TOP} />
    );
  }

  return (
    <>
      <Kind
        entityType="events"
        query={eventsQuery}
        searchQuery={searchQuery}
        onToggle={onTogglePast}
        toggleText={pastEventsText(showPreviousEvents)}
      >
        {events.map((event) => (
          <SearchResultElement.Event key={event.id} event={event} searchQuery={searchQuery} eventType="event" />
        ))}
      </Kind>
      <Kind entityType="organizations" query={organizationsQuery} searchQuery={searchQuery}>
        {organizations.map((organization) => (
          <SearchResultElement.Organization
            key={organization.url}
            organization={organization}
            searchQuery={searchQuery}
          />
        ))}
      </Kind>
      <Kind entityType="accounts" query={accountsQuery} searchQuery={searchQuery}>
        {accounts.map((account) => (
          <SearchResultElement.Account key={account._id} account={account} searchQuery={searchQuery} />
        ))}
      </Kind>
    </>
  );
}

/**
 * Only events pass onToggle and toggleText. They travel through the rest props to the section, so
 * the other kinds simply have no toggle.
 */
interface KindProps extends Pick<SearchResultSectionProps, 'onToggle' | 'toggleText'> {
  entityType: EntityType;
  query: UseQueryResult<unknown, unknown>;
  searchQuery: string;
  children: ReactElement[];
}

/** The first results of one kind. A kind without any has no section. */
function Kind({ entityType, query, searchQuery, children: rows, ...toggle }: KindProps) {
  const { trackEvent } = useMixpanel();
  const navigateToSearch = useNavigateToSearch();
  const failure = failureOf(query, { compact: true });
  // This return has to stay below the hooks, since a kind can gain or lose its section from one
  // render to the next.
  if (!query.isFetching && !failure && !rows.length) return null;

  // Opens the page of this kind with the text that was searched for, so the results carry on from
  // the ones shown here. Tracking is not awaited and does not hold up the navigation.
  function viewAll() {
    void trackEvent({ eventName: 'Mobile- View All - Search Page', mixpanelEventParams: { listType: entityType } });
    navigateToSearch({ searchQuery, entityType });
  }

  // Fetching comes first, so a retry swaps the failure for placeholders, and a new fetch hides the
  // rows of the last one. Placeholders for events get the flyer's corner radius to match the rows
  // that follow.
  return (
    <SearchResultSection {...toggle} title={TITLES[entityType]} onViewAll={viewAll}>
      {query.isFetching ? (
        <LoadingSearchResultList imageBorderRadius={entityType === 'events' ? FLYER_RADIUS : undefined} />
      ) : failure ? (
        <LoadFailure {...failure} />
      ) : (
        rows
      )}
    </SearchResultSection>
  );
}
