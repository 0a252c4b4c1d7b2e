import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { usePulse } from '@/ui/foundation/media/usePulse';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Sizing } from '@/ui/foundation/tokens/measures';

/** A glowing dot in a ring that breathes. */
export function MapPoint({ pointColor }: { pointColor: string }) {
  const progress = usePulse(1000);
  const breathing = useAnimatedStyle(() => ({ transform: [{ scale: 1 - progress.get() / 10 }] }));
  return (
    <View style={styles.block}>
      <Animated.View style={[styles.ring, { backgroundColor: toRGBA(pointColor, 0.25) }, breathing]} />
      <View
        style={[styles.dot, { backgroundColor: pointColor, boxShadow: `0 0 ${Sizing.L}px ${toRGBA(pointColor, 0.9)}` }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: Sizing.XXL, height: Sizing.XXL, borderRadius: Sizing.XXL / 2 },
  dot: { width: Sizing.L, height: Sizing.L, borderRadius: Sizing.L / 2 },
});
