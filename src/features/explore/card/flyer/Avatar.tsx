import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { GuestlistEntry } from '@/features/event-data/useGetEventAttendees';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { getFormat } from '@/ui/foundation/tokens/colorMath';
import { Sizing } from '@/ui/foundation/tokens/measures';
import { AVATAR_SIZE_PX, drawBubbleLot, getRandomBetween, placeBubble, type Size } from './flyerLayout';

interface Props {
  attendee: GuestlistEntry;
  index: number;
  numAvatars: number;
  rootSize: Size;
  imageSize: Size;
  accentColor: string;
  onFirstTap: () => void;
  onSecondTap: () => void;
}

const EXPANDED_FOR = 2000;
// The growth is short, because a second tap counts only after it.
const GROW = { duration: 180, dampingRatio: 0.7 };
const PICTURE = { width: 160 };

/** A value that wanders to and fro at a pace of its own, for as long as its page is in front. */
function useDrift(reach: number) {
  const drift = useSharedValue(0);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const leg = withTiming(getRandomBetween(-reach, reach), { duration: getRandomBetween(2500, 5000) });
    drift.set(withDelay(getRandomBetween(0, 5000), withRepeat(leg, -1, true)));
    return () => cancelAnimation(drift);
  }, [drift, reach, isFocused]);
  return drift;
}

/** A guest's face. A first tap enlarges it for a moment; a second one in that time counts. */
export function Avatar({ attendee, accentColor, onFirstTap, onSecondTap, ...bubble }: Props) {
  const [lot] = useState(drawBubbleLot);
  const { x, y, rotation } = placeBubble(bubble, lot);
  const xOffset = useDrift(15);
  const yOffset = useDrift(15);
  const rotationOffset = useDrift(10);
  const scale = useSharedValue(0);
  const isExpanded = useSharedValue(false);

  useEffect(() => {
    scale.set(withDelay(getRandomBetween(0, 250), withSpring(1)));
    return () => scale.set(0);
  }, [scale]);

  const tap = Gesture.Tap().onBegin(() => {
    if (isExpanded.get()) return scheduleOnRN(onSecondTap);
    const grow = withSpring(1.5, GROW, (isGrown) => {
      if (!isGrown) return;
      isExpanded.set(true);
      scheduleOnRN(onFirstTap);
    });
    const shrink = withSpring(1, undefined, () => isExpanded.set(false));
    scale.set(withSequence(grow, withDelay(EXPANDED_FOR, shrink)));
  });

  const motion = useAnimatedStyle(() => ({
    transform: [
      { translateX: x + xOffset.get() },
      { translateY: y + yOffset.get() },
      { rotate: `${rotation + rotationOffset.get()}deg` },
      { scale: scale.get() },
    ],
  }));
  const glow = getFormat(accentColor) && { boxShadow: `0 0 ${Sizing.S}px ${accentColor}` };

  return (
    <GestureDetector gesture={tap} touchAction="manipulation">
      <Animated.View
        accessible
        role="link"
        aria-label={`${attendee.attendeeFirstName}'s profile`}
        onAccessibilityTap={onSecondTap}
        style={[styles.bubble, glow, motion]}
      >
        <VexoImage
          source={{ uri: attendee.attendeeAvi }}
          transformOptions={PICTURE}
          recyclingKey={attendee.attendeeAvi}
          style={styles.picture}
        />
      </Animated.View>
    </GestureDetector>
  );
}

const round = { width: AVATAR_SIZE_PX, height: AVATAR_SIZE_PX, borderRadius: AVATAR_SIZE_PX / 2 };

const styles = StyleSheet.create({
  bubble: { ...round, position: 'absolute', top: 0, left: 0, zIndex: 5 },
  picture: { ...round, pointerEvents: 'none' },
});
