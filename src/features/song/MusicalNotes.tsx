import { Music } from 'lucide-react-native';
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing } from '@/ui/foundation/tokens/measures';
import { useAudioContext } from './AudioContext';

const NOTES = [0, 1, 2];
const RISE_MS = 4000;
const HEIGHT = 50;

/** Small notes that rise while a song plays. */
export function MusicalNotes() {
  const { isPlaying } = useAudioContext();
  return isPlaying && NOTES.map((index) => <MusicalNote key={index} index={index} />);
}

function MusicalNote({ index }: { index: number }) {
  const height = useSharedValue(0);
  const left = useSharedValue(0);

  useEffect(() => {
    const rise = withRepeat(withTiming(HEIGHT, { duration: RISE_MS }), -1);
    height.set(withDelay((index * RISE_MS) / NOTES.length, rise));
    return () => cancelAnimation(height);
  }, [height, index]);

  useAnimatedReaction(
    () => height.get(),
    (now, before) => {
      const starts = before === null || now < before;
      if (starts) left.set((index * Math.random() * IconSizing.L) % IconSizing.L);
    },
  );

  const style = useAnimatedStyle(() => ({
    opacity: interpolate(height.get(), [0, 20, 30, HEIGHT], [0, 1, 1, 0]),
    transform: [{ translateX: left.get() }, { translateY: -height.get() }],
  }));

  return (
    <Animated.View style={[{ position: 'absolute', top: 0, left: 0, pointerEvents: 'none' }, style]}>
      <Music size={7} color={Colors.white} opacity={0.5} />
    </Animated.View>
  );
}
