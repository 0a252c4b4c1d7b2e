import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

const UNFOLDING = { duration: 550, easing: Easing.bezier(0.4, 0, 0.2, 1) };

type Props = PropsWithChildren<{
  collapsedHeight: number;
  isExpanded?: boolean;
  /** Told whether the content is higher than `collapsedHeight`. */
  onCanExpandChange?: (canExpand: boolean) => void;
  /** What the end of cut content fades into. */
  gradientColor?: string;
}>;

export function CollapsibleContainer({
  collapsedHeight,
  isExpanded = false,
  onCanExpandChange,
  gradientColor = Colors.black,
  children,
}: Props) {
  const [fullHeight, setFullHeight] = useState(0);
  const unfolded = useSharedValue(isExpanded ? 1 : 0);
  useEffect(() => unfolded.set(withTiming(isExpanded ? 1 : 0, UNFOLDING)), [isExpanded, unfolded]);

  const hiddenHeight = Math.max(0, fullHeight - collapsedHeight);
  const clip = useAnimatedStyle(() => ({ maxHeight: collapsedHeight + unfolded.get() * hiddenHeight }));
  const fade = useAnimatedStyle(() => ({ opacity: 1 - unfolded.get() }));

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    setFullHeight(height);
    onCanExpandChange?.(height > collapsedHeight);
  };

  return (
    <Animated.View style={[styles.clip, clip]} removeClippedSubviews>
      <View style={styles.content} onLayout={measure}>
        {children}
      </View>
      {hiddenHeight > 0 && (
        <Animated.View style={[styles.fade, fade]}>
          <LinearGradient
            colors={[toRGBA(gradientColor, 0), toRGBA(gradientColor, 1)]}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  content: { flexShrink: 0 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80, pointerEvents: 'none' },
});
