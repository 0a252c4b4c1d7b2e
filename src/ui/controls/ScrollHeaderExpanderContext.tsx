import { createContext, type PropsWithChildren, type RefObject, useContext, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { isUIRuntime, scheduleOnUI } from 'react-native-worklets';

const ScrollHeaderExpanderContext = createContext<ScrollHeaderExpanderState | null>(null);

/** Goes around a screen's collapsing header and the content that moves it. */
export const ScrollHeaderExpanderContextProvider = ({ children }: PropsWithChildren) => (
  <ScrollHeaderExpanderContext value={useScrollHeaderExpanderState()}>{children}</ScrollHeaderExpanderContext>
);

export function useScrollHeaderExpander() {
  const state = useContext(ScrollHeaderExpanderContext);
  if (!state) throw new Error('useHomeTabScrollView must be used within HomeTabScrollViewProvider');
  return state;
}

const PROGRESS_DISTANCE = 30;
/** A move must be longer than this to count. */
const SCROLL_THRESHOLD_DELTA = 5;
/** The header collapses only below this offset. */
const SCROLL_THRESHOLD = 100;

interface ScrollHeaderExpanderState {
  scrollY: SharedValue<number>;
  /** 0 to 1, over the first pixels of the content. */
  scrollProgress: SharedValue<number>;
  isScrollingUp: SharedValue<boolean>;
  headerExpanded: SharedValue<boolean>;
  scrollViewRef: RefObject<ScrollView | null>;
  /** The content's top inset, on screens that have one. */
  scrollToTopOffsetRef: RefObject<number>;
  scrollToTop: () => void;
  /** Takes the content's offset on each scroll event, from either thread. */
  onScroll: (offset: number) => void;
}

/** A large header collapses while the user scrolls down, and comes back when they scroll up. */
function useScrollHeaderExpanderState(): ScrollHeaderExpanderState {
  const scrollY = useSharedValue(0);
  const scrollProgress = useSharedValue(0);
  const isScrollingUp = useSharedValue(false);
  const headerExpanded = useSharedValue(true);
  const scrollViewRef = useRef<ScrollView>(null);
  const scrollToTopOffsetRef = useRef(0);

  // This runs on the UI thread, where the last offset is known at once.
  const follow = (offset: number) => {
    'worklet';
    const move = offset - scrollY.get();
    scrollY.set(offset);
    scrollProgress.set(Math.min(Math.max(offset, 0), PROGRESS_DISTANCE) / PROGRESS_DISTANCE);
    if (offset === 0) {
      headerExpanded.set(true);
      return;
    }
    if (Math.abs(move) <= SCROLL_THRESHOLD_DELTA) return;
    isScrollingUp.set(move < 0);
    if (move < 0) headerExpanded.set(true);
    else if (offset > SCROLL_THRESHOLD) headerExpanded.set(false);
  };

  return {
    scrollY,
    scrollProgress,
    isScrollingUp,
    headerExpanded,
    scrollViewRef,
    scrollToTopOffsetRef,
    scrollToTop: () => {
      scrollViewRef.current?.scrollTo({ y: -scrollToTopOffsetRef.current, animated: true });
      headerExpanded.set(true);
    },
    onScroll: (offset) => {
      'worklet';
      if (isUIRuntime()) follow(offset);
      else scheduleOnUI(follow, offset);
    },
  };
}
