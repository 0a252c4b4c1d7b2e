import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/services/telemetry/sentry';
import { OnboardingProgressBar } from '@/ui/controls/progress/OnboardingProgressBar';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { StepCounter } from '../flow/paths';
import { AnimatedOnboardingButtonContainer } from './AnimatedOnboardingButtonContainer';
import { AnimatedOnboardingDescription } from './AnimatedOnboardingDescription';
import { AnimatedOnboardingTitleLine } from './AnimatedOnboardingTitleLine';
import { MAX_CONTENT_WIDTH, useScreenIsSmallerThan } from './breakpoints';
import { entranceOf } from './entrance';

interface Props {
  counter?: StepCounter;
  title: string;
  description: string;
  primaryButtonText: string;
  onPressPrimaryButton: () => void;
  onPressSecondaryButton?: () => void;
  primaryButtonTextColor?: string;
  backgroundColor: string;
  accentColor: string;
  header?: ReactNode;
  contentAboveButtons?: ReactNode;
  maxDescriptionTextWidth?: number;
  /** The space above the title, and that between title and description. */
  contentContainerStyle?: { paddingTop?: number; gap?: number };
}

/** A step that asks for one thing: a large title, its reason and two buttons, which enter in this order. */
export function AllowPermissionsScreen({
  counter,
  title,
  description,
  primaryButtonTextColor = Colors.white,
  backgroundColor,
  accentColor,
  header,
  contentAboveButtons,
  maxDescriptionTextWidth,
  contentContainerStyle: { paddingTop = Spacing['4XL'], gap = 130 } = {},
  ...buttons
}: Props) {
  const delays = entranceOf(title);
  // On a low screen the header would lie over the title. There it takes room of its own, and the gap gives way.
  const isLow = useScreenIsSmallerThan('lg', 'height');

  return (
    <>
      {counter && <OnboardingProgressBar {...counter} accentColor={accentColor} />}
      <VEXOSafeArea edges={['top', 'bottom']} style={[styles.screen, { backgroundColor }]}>
        <View style={styles.column}>
          {header && <View style={isLow ? styles.header : styles.pinnedHeader}>{header}</View>}
          <View style={[styles.texts, !(isLow && header) && { paddingTop }]}>
            <AnimatedOnboardingTitleLine text={title} startIndex={0} color={accentColor} />
            <View style={{ height: gap, flexShrink: 1 }} />
            <AnimatedOnboardingDescription
              description={description}
              color={accentColor}
              startDelay={delays.description}
              maxTextWidth={maxDescriptionTextWidth}
            />
          </View>
          {contentAboveButtons}
          <AnimatedOnboardingButtonContainer
            {...buttons}
            primaryButtonTextColor={primaryButtonTextColor}
            accentColor={accentColor}
            startDelay={delays.buttons}
          />
        </View>
      </VEXOSafeArea>
    </>
  );
}

export type Permission = { granted: boolean; canAskAgain: boolean };

interface Options {
  /** Absent until the device has answered. */
  permission?: Permission;
  askText: string;
  ask: () => Promise<unknown>;
  openSettings: () => Promise<unknown>;
  /** Called after the answer, whatever it is. */
  onDone: () => void;
}

/** The main button of a step that asks for a permission of the device. */
export function usePermissionButton({ permission, askText, ask, openSettings, onDone }: Options) {
  const { run } = useOneAtATime();

  if (permission?.granted) return { primaryButtonText: 'Continue', onPressPrimaryButton: onDone };
  if (permission && !permission.canAskAgain) {
    return {
      primaryButtonText: 'Open settings',
      onPressPrimaryButton() {
        openSettings().catch(() => {});
        onDone();
      },
    };
  }
  return {
    primaryButtonText: askText,
    onPressPrimaryButton: () => void run(() => ask().catch(captureException).then(onDone)),
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  column: { flex: 1, width: '100%', maxWidth: MAX_CONTENT_WIDTH },
  header: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.M },
  pinnedHeader: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, padding: Spacing.L },
  texts: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
});
