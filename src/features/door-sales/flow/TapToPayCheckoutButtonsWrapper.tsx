import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onLeaving } from '@/platform/input/onLeaving';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ onHeightDetermined: (height: number) => void }>;

/** Floats a step's buttons over the end of its body. */
export function TapToPayCheckoutButtonsWrapper({ children, onHeightDetermined }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.room}>
      <Animated.View
        entering={FadeIn}
        exiting={onLeaving(FadeOut)}
        onLayout={({ nativeEvent }) => onHeightDetermined(nativeEvent.layout.height)}
        style={[styles.buttons, { paddingBottom: Math.max(Spacing['5XL'], bottom + Spacing.S) }]}
      >
        {children}
        <DoubleTapGuard />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The layer is as high as the page, because Android sends no touch to what reaches out of its parent.
  room: { ...StyleSheet.absoluteFill, zIndex: 99, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  buttons: {
    paddingTop: Spacing.XL,
    borderTopWidth: 1.5,
    borderTopColor: toRGBA(Colors.white, 0.2),
    backgroundColor: Colors.black,
  },
});
