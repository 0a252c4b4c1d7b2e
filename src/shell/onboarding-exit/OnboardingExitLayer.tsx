import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useHasUsedAppBeforeContext } from '@/services/session/HasUsedAppBefore';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useExitAnimation } from './useExitAnimation';

/** Lays the closing animation of onboarding over everything in it. */
export function OnboardingExitLayer({ children }: PropsWithChildren) {
  const { shouldRenderYourWorldIsWaitingOverlay: isShown, setShouldRenderYourWorldIsWaitingOverlay: setShown } =
    useHasUsedAppBeforeContext();
  return (
    <>
      {isShown && <AnimatedOnboardingExitingComponent onAnimationComplete={() => setShown(false)} />}
      {children}
    </>
  );
}

const HOLD_MS = 2950;
const FADE_MS = 1000;

/** Covers the app for four seconds, while the home screen comes up beneath it. */
function AnimatedOnboardingExitingComponent({ onAnimationComplete }: { onAnimationComplete: () => void }) {
  // Until the animation's code has loaded, the cover is plain black. It lifts all the same.
  const { code } = useExitAnimation();
  const opacity = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const complete = useEffectEvent(onAnimationComplete);

  useEffect(() => {
    // With "reduce motion" Reanimated would skip the fade, and an invisible cover would swallow every touch.
    const reduceMotion = ReduceMotion.Never;
    const fade = withTiming(0, { duration: FADE_MS, easing: Easing.out(Easing.cubic), reduceMotion });
    opacity.set(withDelay(HOLD_MS, fade, reduceMotion));
    const timer = setTimeout(() => complete(), HOLD_MS + FADE_MS);
    return () => clearTimeout(timer);
  }, [opacity]);

  // Reanimated lets an entrance and an own opacity disturb each other on one view, so there are two.
  return (
    <Animated.View entering={FadeIn} accessible role="img" aria-label="Your world is waiting" style={styles.overlay}>
      <Animated.View style={[styles.cover, fading]}>{code && <code.ExitAnimation />}</Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 50 },
  cover: { flex: 1, overflow: 'hidden', backgroundColor: Colors.black },
});
