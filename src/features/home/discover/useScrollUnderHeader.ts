import { useEffect, useEffectEvent } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScrollHeaderExpander } from '@/ui/controls/ScrollHeaderExpanderContext';

/** The props with which a list moves the header above it. */
export function useScrollUnderHeader() {
  const { onScroll } = useScrollHeaderExpander();

  // A new list sends no scroll event, and the header would stay collapsed.
  const expandHeader = useEffectEvent(() => onScroll(0));
  useEffect(() => expandHeader(), []);

  return {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => onScroll(nativeEvent.contentOffset.y),
  };
}
