import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Pressable } from '../press/Pressable';
import { Text } from '../text/Text';
import { Colors } from '../tokens/colors';
import { followPull } from './followPull';
import type { RefreshControlProps } from './refreshControlProps';

/** Where the disc rests while it turns, and how far a pull must go. */
const REST = 56;
const DISC = 36;

/**
 * The browser's scroll views don't know pull to refresh. A scroll view draws itself as the child of this one. For the
 * keyboard there is a button, which shows when it has the focus.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  color = Colors.white,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const frame = useRef<View>(null);
  const pulled = useSharedValue(0);
  const [focused, setFocused] = useState(false);

  useEffect(
    () =>
      followPull(frame.current as unknown as HTMLElement, {
        onMove: (distance) => pulled.set(Math.min(distance / 2, REST * 1.5)),
        onEnd: (distance) => {
          if (distance / 2 >= REST) onRefresh?.();
          else pulled.set(withTiming(0));
        },
      }),
    [pulled, onRefresh],
  );

  useEffect(() => {
    pulled.set(withTiming(refreshing ? REST : 0));
  }, [pulled, refreshing]);

  const disc = useAnimatedStyle(() => ({
    opacity: Math.min(pulled.get() / REST, 1),
    transform: [{ translateY: pulled.get() - DISC }],
  }));

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {children}
      <Animated.View aria-hidden pointerEvents="none" style={[styles.disc, { top: progressViewOffset }, disc]}>
        <ActivityIndicator size="small" color={color} animating={refreshing} hidesWhenStopped={false} />
      </Animated.View>
      <Pressable
        role="button"
        aria-label="Refresh"
        aria-busy={refreshing}
        onPress={() => onRefresh?.()}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.button, { top: progressViewOffset + 8, opacity: focused ? 1 : 0 }]}
      >
        <Text variant="small">Refresh</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.backgroundLight,
  },
  button: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: 16,
    height: 44,
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.backgroundLight,
    pointerEvents: 'none',
  },
});
