import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';

const SLIDE = { duration: 300, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** The feed, and a thread that pushes it aside. The feed stays drawn, so it keeps its place. */
export function ThreadSlide({ thread, children }: PropsWithChildren<{ thread?: ReactNode }>) {
  const isOpen = !!thread;
  const position = useSharedValue(0);
  useEffect(() => position.set(withTiming(isOpen ? 1 : 0, SLIDE)), [isOpen, position]);

  return (
    <View className="flex-1 overflow-hidden">
      <Layer index={0} position={position} isInFront={!isOpen}>
        {children}
      </Layer>
      <Layer index={1} position={position} isInFront={isOpen}>
        {thread}
      </Layer>
    </View>
  );
}

type LayerProps = PropsWithChildren<{ index: number; position: SharedValue<number>; isInFront: boolean }>;

function Layer({ index, position, isInFront, children }: LayerProps) {
  const { width } = useDimensions();
  const offset = useAnimatedStyle(() => ({ transform: [{ translateX: (index - position.get()) * width }] }));
  return (
    <Animated.View style={[styles.layer, offset]}>
      <View
        aria-hidden={!isInFront}
        {...{ inert: !isInFront }}
        collapsable={false}
        style={isInFront ? styles.front : styles.aside}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  front: { flex: 1 },
  aside: { flex: 1, pointerEvents: 'none' },
});
