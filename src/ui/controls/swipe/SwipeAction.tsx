import type { PropsWithChildren, ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { keepFocus } from '@/ui/foundation/forms/keepFocus';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { useSwipe } from './useSwipe';

interface Props extends PropsWithChildren {
  /** Runs at a press on the pane, and at the end of a long drag. */
  handler: () => void;
  /** The width of the pane that a drag uncovers. */
  maxWidth?: number;
  color?: ColorValue;
  /** What the pane shows. */
  element?: ReactNode;
  elementStyles?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Whether a drag over nearly the whole row runs the action without a press. */
  fullSwipeActivation?: boolean;
}

/** A list row that uncovers an action when it is dragged to the left. */
export function SwipeAction({
  handler,
  maxWidth = 100,
  color,
  element,
  elementStyles,
  disabled = false,
  fullSwipeActivation = true,
  children,
}: Props) {
  const swipe = useSwipe({ handler, maxWidth, disabled, fullSwipeActivation });
  const press = () => {
    handler();
    swipe.close();
    haptic('success');
  };

  return (
    <GestureDetector gesture={swipe.pan} touchAction="pan-y">
      <View style={styles.row}>
        <GestureDetector gesture={swipe.tap} touchAction="pan-y">
          <Animated.View
            onLayout={({ nativeEvent }) => swipe.childrenWidth.set(nativeEvent.layout.width)}
            style={[styles.content, swipe.contentStyle]}
          >
            <Animated.View style={swipe.touchStyle}>{children}</Animated.View>
          </Animated.View>
        </GestureDetector>
        <Animated.View
          style={[styles.pane, { width: maxWidth, backgroundColor: color }, elementStyles, swipe.paneStyle]}
        >
          <Pressable
            role="button"
            disabled={disabled}
            onPress={press}
            // A finger has uncovered the pane before it presses; the keyboard hasn't, so the focus does it.
            onFocus={swipe.open}
            onBlur={swipe.close}
            style={styles.action}
            {...keepFocus}
          >
            {element}
          </Pressable>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // The content lies over the pane, and screen readers come to it first.
  content: { zIndex: 1 },
  pane: { position: 'absolute', top: 0, bottom: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  // The row would cut off a focus ring around the pane.
  action: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center', outlineOffset: -3 },
});
