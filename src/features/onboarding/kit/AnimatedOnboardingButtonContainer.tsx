import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { OnboardingText } from '@/ui/foundation/tokens/onboardingLook';
import { BUTTON_ANIMATION_DURATION, FORM_BUTTON_DELAY, RiseIn, SECONDARY_BUTTON_DELAY } from './entrance';

const rise = { duration: BUTTON_ANIMATION_DURATION, distance: 30 };

interface Props {
  primaryButtonText: string;
  onPressPrimaryButton: () => void;
  primaryButtonDisabled?: boolean;
  primaryButtonLoading?: boolean;
  primaryButtonTextColor?: string;
  accentColor?: string;
  onPressSecondaryButton?: () => void;
  secondaryButtonText?: string;
  /** Stands in the place of the secondary button. */
  secondaryContent?: ReactNode;
  startDelay?: number;
}

/** The buttons of a step, which rise one after the other. Colours and delay are those of the black steps unless given. */
export function AnimatedOnboardingButtonContainer({
  primaryButtonText,
  onPressPrimaryButton,
  primaryButtonDisabled,
  primaryButtonLoading,
  primaryButtonTextColor = Colors.black,
  accentColor = Colors.white,
  onPressSecondaryButton,
  secondaryButtonText = 'Not now',
  secondaryContent,
  startDelay = FORM_BUTTON_DELAY,
}: Props) {
  const isShown = useIsShownAfter(startDelay);
  const secondary =
    secondaryContent ||
    (onPressSecondaryButton && (
      <LegacyButton
        variant="transparent"
        withHaptic
        style={styles.secondaryButton}
        textStyle={styles.secondaryLabel}
        onPress={() => onPressSecondaryButton()}
      >
        {secondaryButtonText}
      </LegacyButton>
    ));

  function pressPrimary() {
    haptic('light');
    onPressPrimaryButton();
  }

  return (
    <View collapsable={false} style={styles.footer} pointerEvents={isShown ? 'auto' : 'none'}>
      <RiseIn {...rise} delay={startDelay}>
        <Button
          shape="pill"
          className="h-12"
          style={{ backgroundColor: accentColor }}
          disabled={primaryButtonDisabled}
          loading={primaryButtonLoading}
          onPress={pressPrimary}
        >
          <Text className="font-sans-medium text-sm" style={{ color: primaryButtonTextColor }}>
            {primaryButtonText}
          </Text>
        </Button>
      </RiseIn>
      {secondary && (
        <RiseIn {...rise} delay={startDelay + SECONDARY_BUTTON_DELAY} style={styles.secondary}>
          {secondary}
        </RiseIn>
      )}
      <DoubleTapGuard />
    </View>
  );
}

/** A button that can't be seen yet must not answer the step. */
function useIsShownAfter(delay: number) {
  const isShownAtOnce = useReducedMotion();
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    if (isShownAtOnce) return;
    const timer = setTimeout(setWaited, delay, true);
    return () => clearTimeout(timer);
  }, [delay, isShownAtOnce]);
  return isShownAtOnce || hasWaited;
}

const styles = StyleSheet.create({
  footer: { width: '100%', paddingHorizontal: Spacing.L, paddingBottom: Spacing.L, gap: Spacing.L },
  secondary: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  secondaryButton: { height: 44, paddingVertical: 0 },
  secondaryLabel: { ...OnboardingText.secondaryButton, color: Colors.white },
});
