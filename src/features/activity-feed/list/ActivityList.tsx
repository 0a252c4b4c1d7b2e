import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import type { Refresh } from '@/ui/foundation/lists/listRules';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { ActivityItem } from '../ActivityItem';
import type { FeedItem } from '../FeedItem';
import { ActivityItemFooter, type ItemGestures, type ItemLook } from './ActivityItemFooter';

export type ActivityListRef = { scrollToTop: () => void; scrollToEnd: () => void };

export interface ActivityListProps extends ItemLook {
  ref?: Ref<ActivityListRef>;
  activities: FeedItem[];
  gestures: ItemGestures;
  isLoading: boolean;
  hasMore: boolean;
  /** Why the last request failed. */
  error?: unknown;
  onLoadMore?: () => void;
  onRefresh: Refresh;
  itemIndexClassNames?: (index: number) => string | undefined;
  ListHeaderComponent?: ReactElement;
  /** The ends of the list that are kept free of rows, because the header and the composer lie over them. */
  contentInset: { top: number; bottom: number };
}

const NEAR_TOP = 40;

export function ActivityList({
  ref,
  activities,
  gestures,
  isLoading,
  hasMore,
  error,
  onLoadMore,
  onRefresh,
  itemIndexClassNames,
  ListHeaderComponent,
  contentInset,
  lightMode,
  organizerInfo,
  canInteract,
  isThread,
}: ActivityListProps) {
  const list = useRef<FlashListRef<FeedItem>>(null);
  // FlashList would stop short on its way to an offset, because it keeps its place as it measures a new row.
  const scrollToTop = () =>
    void list.current?.scrollToIndex({ index: 0, viewOffset: -contentInset.top, animated: true });
  useImperativeHandle(ref, () => ({ scrollToTop, scrollToEnd: () => list.current?.scrollToEnd() }));

  // New posts don't move what is being read, and come into view for who is at the top.
  const isAtTop = useRef(true);
  const newestId = activities[0]?.id;
  const shownId = useRef(newestId);
  const showNews = useEffectEvent(scrollToTop);
  useEffect(() => {
    if (shownId.current && shownId.current !== newestId && isAtTop.current) showNews();
    shownId.current = newestId;
  }, [newestId]);

  const look = { lightMode, organizerInfo, canInteract, isThread };
  const spinnerColor = isThread ? ActivityFeedColors.getTextColorRaw(lightMode) : Colors.greyLight;
  const nextPage = isLoading ? (
    <ActivityIndicator color={spinnerColor} className="p-4" />
  ) : (
    !!error && onLoadMore && <LoadFailure compact error={error} onRetry={onLoadMore} onLightBackground={lightMode} />
  );
  return (
    <VexoList
      ref={list}
      data={activities}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <ActivityItemComponent {...{ item, gestures, look }} className={itemIndexClassNames?.(index)} />
      )}
      gap={0}
      maintainVisibleContentPosition={{ disabled: false }} // what is being read stays in sight
      onEndReached={hasMore && !isLoading ? onLoadMore : undefined}
      onEndReachedThreshold={0.5}
      refresh={onRefresh}
      RefreshColor={Colors.greyLight}
      onScroll={({ nativeEvent }) => {
        isAtTop.current = nativeEvent.contentOffset.y < NEAR_TOP;
      }}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={hasMore && nextPage}
      tabBarAwareFooter={false}
      contentContainerStyle={{ paddingTop: contentInset.top, paddingBottom: contentInset.bottom }}
    />
  );
}

type RowProps = { item: FeedItem; gestures: ItemGestures; look: ItemLook; className?: string };

function ActivityItemComponent({ item, gestures, look, className }: RowProps) {
  return (
    <ActivityItem
      activity={item}
      organizerInfo={look.organizerInfo}
      lightMode={look.lightMode}
      className={cn('py-2.5', className)}
      onPress={look.isThread ? undefined : () => gestures.onViewRepliesPressed(item)}
      onLongPress={() => gestures.openCommentOptionsBottomSheet(item)}
      handleProfilePress={() => gestures.handleProfilePress(item)}
    >
      <ActivityItemFooter item={item} gestures={gestures} {...look} />
    </ActivityItem>
  );
}
