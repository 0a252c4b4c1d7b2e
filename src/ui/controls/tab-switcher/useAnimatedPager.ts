import { useRef } from 'react';
import type PagerView from 'react-native-pager-view';
import type { PagerViewOnPageScrollEvent, PagerViewOnPageSelectedEvent } from 'react-native-pager-view';
import { useEvent, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

/** The state of one pager view. `scrollX` is its page, with the fraction that has been swiped towards the next one. */
export function useAnimatedPager(initialPage = 0) {
  const pagerRef = useRef<PagerView>(null);
  const scrollX = useSharedValue(initialPage);

  const onPagerScrollHandler = useEvent<PagerViewOnPageScrollEvent>(
    ({ position, offset }) => {
      'worklet';
      scrollX.set(position + offset);
    },
    ['onPageScroll'],
  );
  const onPagerPageSelectedHandler = useEvent<PagerViewOnPageSelectedEvent>(
    ({ position }) => {
      'worklet';
      // Android selects the page before it scrolls there. The scroll events that follow then have the last word.
      scrollX.set(withDelay(100, withTiming(position, { duration: 0 })));
    },
    ['onPageSelected'],
  );
  return { pagerRef, scrollX, onPagerScrollHandler, onPagerPageSelectedHandler };
}
