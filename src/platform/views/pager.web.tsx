import { Children, isValidElement, useImperativeHandle, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { PagerProps } from './pagerProps';

/** The pager of phones has no build for browsers. Here its pages are a row that snaps. */
export function PagerView({
  ref,
  children,
  style,
  initialPage = 0,
  scrollEnabled,
  onPageScroll,
  onPageSelected,
  onPageScrollStateChanged,
}: PagerProps) {
  const row = useRef<ScrollView>(null);
  const width = useRef(0);
  const [page, setPage] = useState(initialPage);

  const show = (index: number, animated: boolean) => row.current?.scrollTo({ x: index * width.current, animated });
  useImperativeHandle(ref, () => ({
    setPage: (index) => show(index, true),
    setPageWithoutAnimation: (index) => show(index, false),
  }));

  // A new width, as from a turned phone, would leave the row between two pages.
  const keepPage = ({ nativeEvent }: LayoutChangeEvent) => {
    width.current = nativeEvent.layout.width;
    show(page, false);
  };

  const follow = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    if (layoutMeasurement.width !== width.current) return;
    const place = Math.max(contentOffset.x / width.current, 0);
    const position = Math.floor(place);
    onPageScroll?.({ nativeEvent: { position, offset: place - position } });
    const nearest = Math.round(place);
    const isAtRest = Math.abs(place - nearest) * width.current < 1;
    onPageScrollStateChanged?.({ nativeEvent: { pageScrollState: isAtRest ? 'idle' : 'dragging' } });
    if (nearest === page) return;
    setPage(nearest);
    onPageSelected?.({ nativeEvent: { position: nearest } });
  };

  const pages = Children.toArray(children).filter(isValidElement);
  return (
    <ScrollView
      ref={row}
      horizontal
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      onLayout={keepPage}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      style={[styles.row, style]}
      contentContainerStyle={{ width: `${pages.length * 100}%` }}
    >
      {pages.map((child, index) => (
        // As on phones, keys and screen readers reach only the page that is shown.
        <View key={child.key} style={styles.page} {...{ inert: index !== page }}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { flex: 1, minWidth: 0, scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
