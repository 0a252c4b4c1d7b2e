/*
 * Lays out one kind of search result as a full page with an endless list. The caller owns the
 * search form, the paged query and the rows, and this page joins them: the form feeds the search
 * field in the list header, the query drives loading, failure and paging, and renderItem turns
 * each item into a row. Because the field sits in the list header, it belongs to the same list as
 * the rows and the empty state.
 */
import type { ReactElement, ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';
import { Page } from '@/shell/page/Page';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { type SearchEntitiesForm, SearchEntitiesInput } from '../parts/SearchEntitiesInput';
import { EmptySearchListPlaceholder, type EntityType, SearchResultSection, TITLES } from '../parts/SearchResultSection';

/**
 * Whatever failureOf reads from a query, plus the paging state the list needs. Stating it
 * structurally lets the paged hooks for events, organizations and accounts all fit.
 */
type PagedQuery = Parameters<typeof failureOf>[0] & {
  /** True also while the text is too short to be searched for. */
  isPending: boolean;
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage: () => unknown;
};

/**
 * Item is inferred from data and renderItem together, so a row renderer for another kind of item
 * does not compile.
 */
interface Props<Item> {
  entityType: EntityType;
  form: SearchEntitiesForm;
  query: PagedQuery;
  data: Item[];
  renderItem: (item: Item) => ReactElement;
  rightIcon?: ReactNode;
}

// The page draws a header, and with it the way back, only for some element in it.
const NOTHING = <View />;

/** All results of one kind, page by page. */
export function ExpandedSearchViewPage<Item>({ entityType, form, query, data, renderItem, rightIcon }: Props<Item>) {
  const router = useSafeRouter();
  // While this page is mounted, a press on the tab of this route is handed to router.back(), which
  // leads back to the screen that opened the page.
  useOverrideTabBar({ route: '(exploreTab)', onPress: () => router.back() });

  return (
    <Page rightIcon={rightIcon || NOTHING}>
      <VexoInfiniteList
        data={data}
        renderItem={({ item }) => renderItem(item)}
        gap={0}
        drawDistance={1000}
        failure={failureOf(query)}
        loading={query.isPending}
        hasNextPage={query.hasNextPage}
        isFetchingNextPage={query.isFetchingNextPage}
        fetchNextPage={query.fetchNextPage}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <SearchResultSection.Expanded title={TITLES[entityType]}>
            <SearchEntitiesInput
              control={form.control}
              placeholder={`Search for ${entityType}..`}
              autofocus={false}
              onClear={form.clearSearch}
            />
          </SearchResultSection.Expanded>
        }
        EmptyComponent={<EmptySearchListPlaceholder clearSearch={form.clearSearch} />}
        FetchingNextPageComponent={<ActivityIndicator aria-label="Loading" color={Colors.white} style={styles.wheel} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.L },
  wheel: { padding: Spacing.L },
});
