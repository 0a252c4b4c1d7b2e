/*
 * Shows the event cards of one explore tab as a paged list, with pull to refresh, further pages
 * and views for loading, empty and failed states. The tab and filters go into the data hook, and
 * its events fill the list. The list reports back which card is in view, and that index decides
 * which event is tracked, which card counts as in the viewport and when the next page is asked
 * for.
 */
import { FlashList, type FlashListRef, type ViewToken } from '@shopify/flash-list';
import { type Ref, useState } from 'react';
import {
  ActivityIndicator,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { EventSummary } from '@/features/event-feeds/EventSummary';
import { type ExploreFilterParams, processExploreParams } from '@/features/event-feeds/processExploreParams';
import { PullFrame } from '@/ui/controls/pull-to-refresh/PullFrame';
import { useVexoLoader } from '@/ui/controls/pull-to-refresh/useVexoLoader';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { ListCell } from '@/ui/foundation/lists/ListCell';
import { ChangeGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ExploreEventCard, ExploreEventCardSkeleton } from '../card/ExploreEventCard';
import { type ExploreTabValue, useExploreEventCardDimensions } from '../card/useExploreCard';
import { useStopPreviousSong } from '../card/useStopPreviousSong';
import { ExplorePageHeaderAwareView } from '../page/ExplorePageHeader';
import { ExplorePageListEmpty, ExplorePageListFailure } from './ExplorePageListEmpty';
import { useDwellTracking } from './useDwellTracking';
import { useGetAccountSocialMetrics, useGetExploreListData } from './useGetExploreListData';
import { useTrackCardClick } from './useTrackCardClick';

export type ExploreListHandle = FlashListRef<EventSummary>;

interface Props {
  /**
   * Attached only while there are cards: the skeleton and the notices have no list to hold.
   */
  ref?: Ref<ExploreListHandle>;
  tab: ExploreTabValue;
  isActiveTab: boolean;
  params: ExploreFilterParams;
  locationLoading: boolean;
  setActiveEvent: (eventId: string) => void;
  resetToDefaultTab: () => void;
}

/**
 * A card counts as viewed once 60 percent of it shows, with no minimum time. Two cards as tall as
 * the list can't both reach that, so a swipe passes from one to the other without an overlap.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 60, minimumViewTime: 0 };
// FlashList would hold on to a card while those above it come and go, and come to rest between two.
const NO_ANCHOR = { disabled: true };
/** How many cards before the last one the next page is asked for. */
const LOOK_AHEAD = 2;

/** The cards of one tab. Other filters make another list, which starts at its first card. */
export const ExploreEventsPageList = (list: Props) => (
  <Feed key={JSON.stringify(processExploreParams(list.params))} {...list} />
);

/**
 * Mounted anew whenever the processed filters change, which also puts `viewedIndex` back to 0.
 */
function Feed({ ref, tab, isActiveTab, params, locationLoading, setActiveEvent, resetToDefaultTab }: Props) {
  const { height } = useExploreEventCardDimensions();
  const feed = useGetExploreListData({
    isCurrentlyOnForYouTab: tab === 'forYou',
    onlyLikedEvents: tab === 'saved',
    exploreHookParams: params,
    locationLoading,
  });
  // The count serves only the empty notice of the 'following' tab, to tell following nobody from
  // finding no events.
  const { data: metrics } = useGetAccountSocialMetrics({ enabled: tab === 'following' });
  const {
    onScroll,
    onScrollEndDrag,
    isAtTop,
    loaderAnimatedStyle,
    enabled: isRefreshing,
  } = useVexoLoader(feed.refetch);
  const trackClick = useTrackCardClick(tab, feed.totalEventsByType);

  // The viewed card is known by its place: when one leaves the saved list, the next slides in without any scrolling.
  const [viewedIndex, setViewedIndex] = useState(0);
  const events = feed.showSkeleton ? [] : (feed.events ?? []);
  // The index can outlast the card it was taken from. With five cards and the last one viewed it
  // is 4; when one goes, `Math.min(4, 3)` picks the new last card. An empty list gives index -1
  // and so undefined, which the cast admits.
  const inView = events[Math.min(viewedIndex, events.length - 1)] as EventSummary | undefined;
  useDwellTracking({ eventId: inView?.id, isActiveTab });
  // True only for an active tab with no card in view, which covers the skeleton, an empty list and
  // a failed load.
  useStopPreviousSong(isActiveTab && !inView);

  // `changed` also names the cards that went out of view, so the first one now viewable is looked
  // for. If there is none, the index stays and the last viewed card remains current in the middle
  // of a swipe. The check is for a number because index 0 is valid but falsy.
  function followSwipe({ changed }: { changed: ViewToken<EventSummary>[] }) {
    const index = changed.find(({ isViewable }) => isViewable)?.index;
    if (typeof index !== 'number') return;
    setViewedIndex(index);
    askAgainNear(index);
  }

  // The list calls `onEndReached` once for each end. After a page that failed, each swipe near the end asks again.
  function askAgainNear(index: number) {
    // With ten cards the last index is 9, so asking starts at index 7, with two cards still to
    // come. This runs on each swipe and touch from there on, so `feed.onEndReached` has to bear
    // repeated calls.
    if (index >= events.length - 1 - LOOK_AHEAD) feed.onEndReached();
  }

  // Has to stay below the hooks, since React needs the same ones to run on each render.
  if (feed.showSkeleton) return <ExploreEventCardSkeleton />;

  // Shared by the card list and the notices, so that pulling to refresh works without cards too.
  const scrolling = {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => onScroll(nativeEvent.contentOffset.y),
    onScrollEndDrag,
    scrollEventThrottle: 1,
    showsVerticalScrollIndicator: false,
  };
  // The index in the key keeps an event that comes twice apart from itself, at the price of new
  // keys for the cards behind a removed one. A touch asks for more as well as a swipe, because on
  // the last card no swipe can bring a new index. FlashList measures the end threshold in lengths
  // of the visible list, so `LOOK_AHEAD` means about two cards there too.
  return (
    <Animated.View entering={FadeIn.delay(300)} style={styles.fill}>
      <PullFrame isAtTop={isAtTop} onScroll={onScroll} onScrollEndDrag={onScrollEndDrag}>
        {events.length ? (
          <FlashList
            {...scrolling}
            ref={ref}
            data={events}
            keyExtractor={({ url }, index) => `event-${url}-${index}`}
            renderItem={({ item: event, index }) => (
              <ExploreEventCard
                event={event}
                index={index}
                inViewport={event === inView}
                isActiveTab={isActiveTab}
                selectedTab={tab}
                setActiveEvent={setActiveEvent}
                onNavigateToEventCallback={(press) => trackClick(event, index, press)}
              />
            )}
            onTouchStart={() => askAgainNear(viewedIndex)}
            CellRendererComponent={ListCell}
            pagingEnabled
            scrollToOverflowEnabled
            // The next card is drawn, and its picture fetched, before the swipe.
            drawDistance={height}
            maintainVisibleContentPosition={NO_ANCHOR}
            viewabilityConfig={VIEWABILITY}
            onViewableItemsChanged={followSwipe}
            onEndReached={feed.onEndReached}
            onEndReachedThreshold={LOOK_AHEAD}
            ListFooterComponent={feed.isFetchingNextPage ? ExplorePageFetchingNextPage : null}
          />
        ) : (
          <ScrollView {...scrolling} contentContainerStyle={[styles.notice, { height }]}>
            {feed.hasSuccessfullyLoadedEvents ? (
              <ExplorePageListEmpty
                tab={tab}
                countFollowing={metrics?.following}
                resetToDefaultTab={resetToDefaultTab}
              />
            ) : (
              <ExplorePageListFailure onRetry={feed.refetch} />
            )}
          </ScrollView>
        )}
      </PullFrame>
      {/* The next card comes under a finger that has taken one off the saved list. */}
      {tab === 'saved' && <ChangeGuard key={viewedIndex} meaning={inView?.id ?? ''} />}
      <ExplorePageHeaderAwareView pointerEvents="none" aria-hidden={!isRefreshing}>
        <Animated.View style={[styles.wheel, loaderAnimatedStyle]}>
          <ActivityIndicator
            aria-label="Refreshing"
            color={Colors.white}
            animating={isRefreshing}
            hidesWhenStopped={false}
          />
        </Animated.View>
      </ExplorePageHeaderAwareView>
    </Animated.View>
  );
}

/**
 * Handed to the list as a component, so it belongs outside `Feed`: one created on each render
 * would be mounted again each time.
 */
const ExplorePageFetchingNextPage = () => (
  <View style={styles.footer}>
    <ActivityIndicator aria-label="Loading" color={Colors.white} />
    <TabBarSpacingView />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: { justifyContent: 'center' },
  wheel: { marginTop: Spacing.M },
  footer: { paddingTop: Spacing.XL, backgroundColor: Colors.black },
});
