import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { ListPages } from '../lists/listPropsOf';
import { TimelineDateHeader, TimelineItemWrapper } from './timelineRows';
import { isDataItem, isDateHeaderItem, type TimelineItem, transformToTimelineItems } from './transformToTimelineItems';

interface Props<Item> extends ListPages {
  items?: readonly Item[];
  getItemDate: (item: Item) => string;
  getItemKey: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  /** Latest date first. */
  reverseChronological?: boolean;
  ListHeaderComponent?: React.ReactElement;
  EmptyComponent?: ReactNode;
  screenWidth: number;
  /** What a floating header covers. */
  topInset?: number;
}

/** Things that happen on a day, along a line through the days. */
export function TimelineList<Item>({
  items = [],
  getItemDate,
  getItemKey,
  renderItem,
  reverseChronological,
  refetch,
  isLoading,
  screenWidth,
  topInset = 0,
  ...list
}: Props<Item>) {
  const rows = transformToTimelineItems(items, { getItemDate, getItemKey, reverseChronological });
  const hideLine = rows.filter(isDateHeaderItem).length === 1;

  const renderRow = (row: TimelineItem<Item>) =>
    isDataItem(row) ? (
      <TimelineItemWrapper
        isLastItem={row.isLastItem}
        hideLine={hideLine}
        contentClassName={row.isLastInGroup ? 'mb-8' : 'mb-4'}
      >
        <Entry item={row.data} renderItem={renderItem} />
      </TimelineItemWrapper>
    ) : (
      <TimelineItemWrapper showDot isFirstItem={row.isFirst} hideLine={hideLine}>
        <TimelineDateHeader date={row.date} />
      </TimelineItemWrapper>
    );

  return (
    <VexoInfiniteList
      {...list}
      inPageUsingCustomHeader
      scrollToTopOnTabPress
      data={rows}
      renderItem={({ item }) => renderRow(item)}
      keyExtractor={(row) => row.key}
      getItemType={(row) => row.type}
      gap={0}
      drawDistance={2 * screenWidth}
      onEndReachedThreshold={2}
      loading={isLoading}
      numSkeleton={1}
      SkeletonComponent={<ActivityIndicator aria-label="Loading" color={Colors.white} style={{ flexGrow: 1 }} />}
      refresh={refetch}
      contentContainerStyle={{ paddingTop: topInset }}
      FetchingNextPageComponent={<ActivityIndicator size="small" color={Colors.white} />}
    />
  );
}

/** A new page makes all rows anew. As a component, a row's content is drawn again only if it has changed. */
function Entry<Item>({ item, renderItem }: Pick<Props<Item>, 'renderItem'> & { item: Item }) {
  return <>{renderItem(item)}</>;
}
