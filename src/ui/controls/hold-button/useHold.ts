import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { haptic } from '@/ui/foundation/press/haptics';

export const PRESS_DURATION = 2000;

const FILL = { duration: PRESS_DURATION, easing: Easing.out(Easing.cubic) };
const EMPTY = { duration: 200 };

interface Options {
  /** How long the finger must stay before its lift counts. */
  pressDuration: number;
  enabled: boolean;
  onRelease: () => void;
}

/** A press that counts only when it was held and then lifted on the button. */
export function useHold({ pressDuration, enabled, onRelease }: Options) {
  const colorProgress = useSharedValue(0);
  const [timesTouched, setTimesTouched] = useState(0);
  const [isArmed, setArmed] = useState(false);

  const touch = () => {
    haptic('light');
    setTimesTouched((times) => times + 1);
  };
  const arm = () => {
    setTimesTouched(0);
    haptic('heavy');
    setArmed(true);
  };
  const leave = (isComplete: boolean) => {
    haptic('light');
    setArmed(false);
    if (!isComplete) return;
    onRelease();
    haptic('success');
  };

  const gesture = Gesture.LongPress()
    .enabled(enabled)
    .minDuration(pressDuration)
    // A thumb wobbles. Only leaving the button is a change of mind.
    .maxDistance(Number.MAX_SAFE_INTEGER)
    .shouldCancelWhenOutside(true)
    .onBegin(() => {
      colorProgress.set(withTiming(1, FILL));
      scheduleOnRN(touch);
    })
    .onStart(() => scheduleOnRN(arm))
    .onFinalize((_, isComplete) => {
      colorProgress.set(withTiming(0, EMPTY));
      scheduleOnRN(leave, isComplete);
    });

  return { gesture, colorProgress, timesTouched, isArmed };
}
