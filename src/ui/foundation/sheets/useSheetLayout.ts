import { SCROLLABLE_TYPE, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

/** The space that content needs at its end: the sheet's footer, or else the phone's bottom edge. */
export function useSheetEndSpace() {
  const { bottom } = useSafeAreaInsets();
  const { animatedLayoutState } = useBottomSheetInternal();
  const [footerHeight, setFooterHeight] = useState(0);
  useAnimatedReaction(
    () => animatedLayoutState.get().footerHeight,
    (height, previous) => {
      if (height !== previous) scheduleOnRN(setFooterHeight, height);
    },
  );
  return Math.max(bottom, footerHeight);
}

/**
 * Tells the sheet how high its content is. The content view of @gorhom/bottom-sheet does this too, but lies
 * on top of a header that stands before it.
 */
export function useMeasuredContent(onLayout?: (event: LayoutChangeEvent) => void) {
  const { animatedLayoutState, animatedScrollableState } = useBottomSheetInternal();
  useEffect(() => {
    animatedScrollableState.set((state) => ({ ...state, contentOffsetY: 0, type: SCROLLABLE_TYPE.VIEW }));
  }, [animatedScrollableState]);

  return (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    animatedLayoutState.modify((state) => {
      'worklet';
      state.contentHeight = height;
      return state;
    });
    onLayout?.(event);
  };
}
