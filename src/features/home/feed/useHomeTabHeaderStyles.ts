import { Easing, interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useScrollHeaderExpander } from '@/ui/controls/ScrollHeaderExpanderContext';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Colors } from '@/ui/foundation/tokens/colors';
import { FEED_WIDTH, SIDE_INSET } from './measures';

export const VEXO_LOGO_SIZE = 32;
export const MARGIN_BOTTOM = 6;
export const TOP_CONTAINER_HEIGHT = 72;
export const BOTTOM_CONTAINER_HEIGHT = 52;
export const EXPANDED_TITLE_SIZE = 34;
export const containerWidth = FEED_WIDTH - 2 * SIDE_INSET;

const ANIMATION_DURATION = 300;
const SHORT_ANIMATION_DURATION = 250;
const MOVE = { duration: ANIMATION_DURATION, easing: Easing.out(Easing.cubic) };
const FADE = { duration: SHORT_ANIMATION_DURATION, easing: Easing.inOut(Easing.ease) };

const targetScale = 24 / EXPANDED_TITLE_SIZE;
/** The line shrinks about its centre, and has to land beside the brand mark. */
const PLACE_IN_BAR = {
  x: -((1 - targetScale) * containerWidth) / 2 + VEXO_LOGO_SIZE + 10,
  y: -(EXPANDED_TITLE_SIZE + MARGIN_BOTTOM),
};

/** How each part of the header follows the feed. */
export function useHomeTabHeaderStyles(safeAreaTop: number) {
  const { scrollProgress, headerExpanded } = useScrollHeaderExpander();
  const isScrolled = useDerivedValue(() => scrollProgress.get() !== 0);
  const panelColors = [Colors.black, usePlatform().isIOS ? 'transparent' : Colors.black];

  const box = useAnimatedStyle(() => {
    const filterRow = headerExpanded.get() ? BOTTOM_CONTAINER_HEIGHT : 0;
    const extra = isScrolled.get() ? filterRow : TOP_CONTAINER_HEIGHT + BOTTOM_CONTAINER_HEIGHT;
    return { height: withTiming(safeAreaTop + VEXO_LOGO_SIZE + MARGIN_BOTTOM + extra, MOVE) };
  });
  const panel = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollProgress.get(), [0, 1], panelColors),
  }));
  const logo = useAnimatedStyle(() => ({ opacity: withTiming(isScrolled.get() ? 1 : 0, FADE) }));
  const title = useAnimatedStyle(() => ({ opacity: withTiming(isScrolled.get() ? 0 : 1, FADE) }));
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateY: withTiming(isScrolled.get() ? PLACE_IN_BAR.y : 0, MOVE) },
      { translateX: withTiming(isScrolled.get() ? PLACE_IN_BAR.x : 0, MOVE) },
      { scale: withTiming(isScrolled.get() ? targetScale : 1, MOVE) },
    ],
  }));
  const filters = useAnimatedStyle(() => {
    const isShown = headerExpanded.get();
    const underBar = isScrolled.get() ? -BOTTOM_CONTAINER_HEIGHT + MARGIN_BOTTOM : 0;
    return {
      opacity: withTiming(isShown ? 1 : 0, FADE),
      marginTop: withTiming(MARGIN_BOTTOM + (isShown ? underBar : -BOTTOM_CONTAINER_HEIGHT), FADE),
      // A hidden filter row still reaches into the bar, where it would take touches.
      pointerEvents: isShown ? 'auto' : 'none',
    };
  });
  return { box, panel, logo, title, place, filters };
}
