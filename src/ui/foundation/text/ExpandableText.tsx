import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Pressable } from '../press/Pressable';
import { toRGBA } from '../tokens/colorMath';
import { Colors } from '../tokens/colors';

const SPRING = { damping: 30, stiffness: 300, overshootClamping: true };

type ExpandableTextProps = PropsWithChildren<{
  collapsedHeight?: number;
  /** When given, it alone decides whether the text is open. */
  isExpanded?: boolean;
  onToggle?: (isExpanded: boolean) => void;
  /** Told whether the content is taller than `collapsedHeight`, and again when that has changed. */
  onExpandableChange?: (canExpand: boolean) => void;
  gradientColor?: string;
  /** How dark the fade ends; 0 turns it off. */
  gradientOpacity?: number;
}>;

/** Clips its content to a height until it is opened. */
export function ExpandableText({
  children,
  collapsedHeight = 100,
  isExpanded,
  onToggle,
  onExpandableChange,
  gradientColor = Colors.black,
  gradientOpacity = 0.8,
}: ExpandableTextProps) {
  const [isHeldOpen, setHeldOpen] = useState(isExpanded ?? false);
  const [fullHeight, setFullHeight] = useState<number>();
  const height = useSharedValue(collapsedHeight);
  const animatedStyle = useAnimatedStyle(() => ({ height: height.get() }));

  const isOpen = isExpanded ?? isHeldOpen;
  const canExpand = fullHeight !== undefined && fullHeight > collapsedHeight;
  // A caller that holds the state and hears no presses has a control of its own.
  const answersPress = canExpand && (isExpanded === undefined || !!onToggle);

  useEffect(() => {
    if (fullHeight !== undefined) height.set(withSpring(canExpand && !isOpen ? collapsedHeight : fullHeight, SPRING));
  }, [fullHeight, canExpand, isOpen, collapsedHeight, height]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    if (fullHeight === undefined) height.set(Math.min(measured, collapsedHeight));
    setFullHeight(measured);
    if (fullHeight === undefined || measured > collapsedHeight !== canExpand)
      onExpandableChange?.(measured > collapsedHeight);
  };

  const toggle = () => {
    onToggle?.(!isOpen);
    if (isExpanded === undefined) setHeldOpen(!isOpen);
  };

  if (fullHeight === undefined) {
    return (
      <View>
        <View style={[styles.content, styles.unmeasured]} onLayout={measure}>
          {children}
        </View>
      </View>
    );
  }
  const clipped = (
    <Animated.View style={[styles.clip, animatedStyle]}>
      {/* A face that arrives late or a turned phone changes the height. */}
      <View style={styles.content} onLayout={measure}>
        {children}
      </View>
      {canExpand && !isOpen && gradientOpacity > 0 && (
        <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)} style={styles.fade}>
          <LinearGradient
            colors={[toRGBA(gradientColor, 0), toRGBA(gradientColor, gradientOpacity)]}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </Animated.View>
  );
  if (!answersPress) return clipped;
  return (
    // Screen readers have to reach what the content holds, such as links.
    <Pressable accessible={false} tabIndex={-1} onPress={toggle}>
      {clipped}
      <Pressable
        role="button"
        aria-label={isOpen ? 'Show less' : 'Show more'}
        aria-expanded={isOpen}
        onPress={toggle}
        style={styles.control}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // In the flow, phones would take a text for no higher than the box that clips it.
  content: { position: 'absolute', left: 0, right: 0 },
  unmeasured: { opacity: 0, pointerEvents: 'none' },
  clip: { overflow: 'hidden' },
  // Keys and screen readers press this control; a finger presses the text below it.
  control: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  fade: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
