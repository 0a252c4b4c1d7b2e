import { useEffect } from 'react';
import { interpolateColor, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { SPRING } from '@/ui/foundation/press/usePressScale';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize } from '@/ui/foundation/tokens/measures';

export const RADIO_SIZE = normalize(24);

type ColorPair = readonly [unselected: string, selected: string];

export interface RadioButtonLook {
  size?: number;
  centerColor?: ColorPair;
  borderColor?: ColorPair;
}

/** The style of a circle whose ring grows thick when it is selected. */
export function useRadioButtonAnimation({
  selected,
  size = RADIO_SIZE,
  centerColor = [Colors.backgroundBlack, Colors.white],
  borderColor = [Colors.grey, Colors.secondary],
}: RadioButtonLook & { selected: boolean }) {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withSpring(selected ? 1 : 0, { ...SPRING, mass: 0.05 }));
  }, [selected, progress]);

  return useAnimatedStyle(() => ({
    width: size,
    height: size,
    borderRadius: 999,
    borderWidth: 1 + 4 * progress.get(),
    backgroundColor: interpolateColor(progress.get(), [0, 1], centerColor as [string, string]),
    borderColor: interpolateColor(progress.get(), [0, 1], borderColor as [string, string]),
  }));
}
