import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useAnimatedPager } from '@/ui/controls/tab-switcher/useAnimatedPager';
import type { ExploreTabOption } from './useExploreTabOptions';

// A browser's pager comes to rest a fraction of a pixel beside the page.
const AT_REST = 0.005;

/** Which tab is active. It is a page of the pager, so that it stays among the tabs when signing in or out changes them. */
export function useExplorePager(tabs: ExploreTabOption[]) {
  const { pagerRef, scrollX, onPagerScrollHandler, onPagerPageSelectedHandler } = useAnimatedPager();
  const { trackEvent } = useMixpanel();
  const [page, setPage] = useState(0);
  const [isIdle, setIsIdle] = useState(true);
  const lastReported = useRef(0);
  const activeIndex = page < tabs.length ? page : 0;

  useAnimatedReaction(
    () => (Math.abs(scrollX.get() - Math.round(scrollX.get())) < AT_REST ? Math.round(scrollX.get()) : -1),
    (resting, before) => {
      if (resting >= 0 && resting !== before) scheduleOnRN(setPage, resting);
    },
  );

  useEffect(() => {
    if (page === activeIndex) return;
    lastReported.current = 0;
    setPage(0);
    scrollX.set(0);
    pagerRef.current?.setPageWithoutAnimation(0);
  }, [page, activeIndex, scrollX, pagerRef]);

  const track = (eventName: string, index: number) =>
    void trackEvent({ eventName, mixpanelEventParams: { buttonName: tabs[index].value } });

  const trackSwipe = useEffectEvent((index: number) => track('Mobile-  Filters Swipe-  Explore Filter', index));
  useEffect(() => {
    if (!isIdle || activeIndex === lastReported.current) return;
    lastReported.current = activeIndex;
    trackSwipe(activeIndex);
  }, [isIdle, activeIndex]);

  return {
    activeIndex,
    scrollX,
    showFirstTab: () => pagerRef.current?.setPage(0),
    showPressedTab(index: number) {
      track('Mobile-  Filters Click-  Explore Filter', index);
      pagerRef.current?.setPage(index);
    },
    pagerProps: {
      ref: pagerRef,
      onPageScroll: onPagerScrollHandler,
      onPageSelected: onPagerPageSelectedHandler,
      onPageScrollStateChanged: ({ nativeEvent }: { nativeEvent: { pageScrollState: string } }) =>
        setIsIdle(nativeEvent.pageScrollState === 'idle'),
    },
  };
}
