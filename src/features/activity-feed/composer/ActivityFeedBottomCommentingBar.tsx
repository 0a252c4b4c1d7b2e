import { Keyboard, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { KeyboardStickyView, useKeyboardProgress } from '@/platform/input/keyboard';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { NoToastHere } from '@/ui/foundation/overlays/NoToastHere';
import { cn } from '@/ui/foundation/tokens/cn';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { THEME } from '@/ui/foundation/tokens/theme';
import { ActivityFeedTextInputBar, type TextInputBarProps } from './ActivityFeedTextInputBar';

const SWIPE_DISTANCE = 20;
const CORNER_RADIUS = Spacing.L;

type Props = TextInputBarProps & { onBottomCommentingBarHeightSet: (height: number) => void };

/** Lies flat on the screen's edge, and becomes a card with a handle as the keyboard lifts it. */
export function ActivityFeedBottomCommentingBar({ onBottomCommentingBarHeightSet, ...row }: Props) {
  const { lightMode } = row;
  const progress = useKeyboardProgress();
  const { isIOS } = usePlatform();
  const bottomInset = Math.max(useSafeAreaInsets().bottom - (isIOS ? 20 : 0), 0);

  const frame = useAnimatedStyle(() => ({
    paddingBottom: bottomInset * (1 - progress.get()),
    borderTopLeftRadius: CORNER_RADIUS * progress.get(),
    borderTopRightRadius: CORNER_RADIUS * progress.get(),
    borderLeftWidth: progress.get(),
    borderRightWidth: progress.get(),
  }));
  const handle = useAnimatedStyle(() => ({
    marginTop: 16 * progress.get(),
    height: 4 * progress.get(),
    opacity: progress.get(),
  }));

  const swipe = Gesture.Pan()
    .hitSlop({ vertical: 16, horizontal: 24 })
    .runOnJS(true)
    .onEnd(({ translationY }) => {
      if (translationY > SWIPE_DISTANCE) Keyboard.dismiss();
    });

  return (
    <KeyboardStickyView style={styles.bar}>
      <Animated.View
        style={frame}
        className={cn(
          'border-t',
          ActivityFeedColors.getBackgroundColorClassName(lightMode),
          ActivityFeedColors.getBorderColorClassName(lightMode),
        )}
      >
        <GestureDetector gesture={swipe}>
          <View collapsable={false} className="items-center">
            <Animated.View
              style={[styles.handle, { backgroundColor: THEME[lightMode ? 'light' : 'dark'].mutedForeground }, handle]}
            />
          </View>
        </GestureDetector>
        <ActivityFeedTextInputBar
          {...row}
          onHeightSet={(height) => onBottomCommentingBarHeightSet(height + bottomInset)}
        />
        <NoToastHere />
      </Animated.View>
    </KeyboardStickyView>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 50 },
  handle: { width: 50, borderRadius: 2 },
});
