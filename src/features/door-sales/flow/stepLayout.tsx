import type { PropsWithChildren } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onLeaving } from '@/platform/input/onLeaving';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { colors } from '@/ui/foundation/tokens/doorLook';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** A step's body, whose end scrolls clear of the floating buttons. */
export const ScrollViewComponent = ({
  buttonContainerHeight,
  children,
}: PropsWithChildren<{ buttonContainerHeight: number }>) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={[styles.content, { paddingBottom: buttonContainerHeight + Spacing['3XL'] }]}
  >
    {children}
  </ScrollView>
);

type FloatingProps = PropsWithChildren<{ onHeightDetermined: (height: number) => void }>;

/** Floats a step's buttons over the end of its body. */
export function TapToPayCheckoutButtonsWrapper({ children, onHeightDetermined }: FloatingProps) {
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

interface ButtonsProps {
  backButtonText: string;
  backButtonDisabled: boolean;
  onBackButtonPressed: () => void;
  confirmButtonText: string;
  confirmButtonDisabled: boolean;
  confirmButtonLoading: boolean;
  onConfirmButtonPressed: () => void;
}

export function TapToPayCheckoutButtons({ backButtonDisabled, confirmButtonDisabled, ...buttons }: ButtonsProps) {
  return (
    <View style={styles.row}>
      <View style={[styles.cell, styles.quiet]}>
        <Button
          shape="pill"
          disabled={backButtonDisabled}
          onPress={buttons.onBackButtonPressed}
          style={[styles.button, styles.back]}
        >
          <Paragraph variants={['small', backButtonDisabled ? 'grey' : 'greyLight']}>
            {buttons.backButtonText}
          </Paragraph>
        </Button>
      </View>
      <View style={styles.cell}>
        <Button
          shape="pill"
          disabled={confirmButtonDisabled}
          loading={buttons.confirmButtonLoading}
          renderLoader={false}
          onPress={buttons.onConfirmButtonPressed}
          style={[styles.button, confirmButtonDisabled ? styles.dark : styles.white]}
        >
          {buttons.confirmButtonLoading && (
            <ActivityIndicator color={confirmButtonDisabled ? Colors.white : Colors.black} />
          )}
          <Paragraph
            variants={confirmButtonDisabled ? ['small', 'bold'] : ['small', 'bold', 'black']}
            style={styles.label}
          >
            {buttons.confirmButtonText}
          </Paragraph>
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.L },
  // The layer is as high as the page, because Android sends no touch to what reaches out of its parent.
  room: { ...StyleSheet.absoluteFill, zIndex: 99, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  buttons: {
    paddingTop: Spacing.XL,
    borderTopWidth: 1.5,
    borderTopColor: toRGBA(Colors.white, 0.2),
    backgroundColor: Colors.black,
  },
  row: { flexDirection: 'row', paddingHorizontal: Spacing.XS },
  cell: { flex: 1, marginHorizontal: Spacing.M },
  quiet: { opacity: 0.5 },
  button: { minHeight: 45, paddingVertical: Spacing.XS },
  label: { flexShrink: 1, textAlign: 'center' },
  back: { backgroundColor: colors.quietButton },
  white: { backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.backgroundMediumDark },
});
