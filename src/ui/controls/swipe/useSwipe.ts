import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptic } from '@/ui/foundation/press/haptics';
import { skipClick } from '@/ui/foundation/press/skipClick';

const ANIMATION_DURATION_MS = 100;
const ANIMATION = { duration: ANIMATION_DURATION_MS, easing: Easing.linear };
const FULLSWIPE_ENGAGEMENT_DISTANCE = 150;
const MIN_CLOSE_VELOCITY = 100;
/** Sideways the row takes the drag, up and down the list does. */
const DECIDING_DISTANCE = 10;

interface Options {
  handler: () => void;
  maxWidth: number;
  disabled: boolean;
  fullSwipeActivation: boolean;
}

/** How a row follows the finger, rests open, and acts when it was dragged all the way. */
export function useSwipe({ handler, maxWidth, disabled, fullSwipeActivation }: Options) {
  const translateX = useSharedValue(0);
  const isOpen = useSharedValue(false);
  const fullswipeWillActivate = useSharedValue(false);
  const childrenWidth = useSharedValue(0);
  const ENGAGEMENT_WIDTH = Math.floor(maxWidth / 3);

  const animateTo = (x: number, endsOpen: boolean) => {
    'worklet';
    isOpen.set(endsOpen);
    translateX.set(withTiming(x, ANIMATION));
  };

  const pan = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-DECIDING_DISTANCE, DECIDING_DISTANCE])
    .failOffsetY([-DECIDING_DISTANCE, DECIDING_DISTANCE])
    .onStart(() => scheduleOnRN(skipClick))
    .onUpdate(({ translationX, velocityX }) => {
      const width = childrenWidth.get();
      if (isOpen.get()) {
        if (velocityX <= MIN_CLOSE_VELOCITY) return;
        fullswipeWillActivate.set(false);
        animateTo(0, false);
      } else if (translationX < 0) {
        const isFullSwipe = fullSwipeActivation && width > 0 && -translationX > width - FULLSWIPE_ENGAGEMENT_DISTANCE;
        fullswipeWillActivate.set(isFullSwipe);
        // An animation to the finger would begin anew with each movement, and in a browser never get going.
        if (!isFullSwipe) return translateX.set(translationX);
        animateTo(-width, true);
        scheduleOnRN(haptic, 'heavy');
      }
    })
    // A call or a system gesture ends a drag too, without success.
    .onEnd(({ translationX }, succeeded) => {
      if (succeeded && fullswipeWillActivate.get()) {
        scheduleOnRN(handler);
        scheduleOnRN(haptic, 'success');
        animateTo(0, false);
      } else {
        // A row that was just flicked shut is still on its way.
        const isPulled = isOpen.get() || translationX < 0;
        const staysOpen = succeeded && isPulled && -translateX.get() >= ENGAGEMENT_WIDTH;
        animateTo(staysOpen ? -maxWidth : 0, staysOpen);
      }
      fullswipeWillActivate.set(false);
    });

  const tap = Gesture.Tap()
    .enabled(!disabled)
    // The taps on a closed row are for what it holds.
    .onTouchesDown((_, manager) => {
      if (!isOpen.get()) manager.fail();
    })
    .onEnd(() => animateTo(0, false));

  return {
    pan,
    tap,
    childrenWidth,
    open: () => animateTo(-maxWidth, true),
    close: () => animateTo(0, false),
    contentStyle: useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] })),
    // The tap that closes the row is no press on a button in it.
    touchStyle: useAnimatedStyle(() => ({ pointerEvents: translateX.get() === 0 ? 'auto' : 'none' })),
    // A closed pane would shine through at the row's corners, but screen readers leave out what is wholly transparent.
    paneStyle: useAnimatedStyle(() => ({ opacity: translateX.get() === 0 ? 0.02 : 1 })),
  };
}
