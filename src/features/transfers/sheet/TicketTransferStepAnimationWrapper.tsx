import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { onLeaving } from '@/platform/input/onLeaving';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { TicketTransferStep } from './step';

/** How long the sheet changes its height before a step fades in. */
const FADE_IN_DELAY_MS = 500;

type Props = PropsWithChildren<{ step: TicketTransferStep; iconColor: string; useCenteredBody: boolean }>;

/** Each step fades in below the mark, in place of the one before. */
export const TicketTransferStepAnimationWrapper = ({ step, iconColor, useCenteredBody, children }: Props) => (
  <VEXOSafeArea edges={['bottom']} style={styles.sheet}>
    <Animated.View
      key={step}
      entering={FadeIn.delay(FADE_IN_DELAY_MS)}
      exiting={onLeaving(FadeOut)}
      style={[styles.sheetBody, useCenteredBody && styles.centeredSheetBody]}
    >
      <VexoLogo size={30} color={iconColor} style={useCenteredBody && styles.centeredMark} />
      {children}
      <DoubleTapGuard />
    </Animated.View>
  </VEXOSafeArea>
);

const styles = StyleSheet.create({
  sheet: { height: '100%' },
  sheetBody: {
    flex: 1,
    alignItems: 'center',
    gap: Spacing.XL,
    paddingTop: Spacing['3XL'],
    paddingBottom: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
  centeredSheetBody: { gap: Spacing['4XL'] },
  // The mark shares the free height with the footer.
  centeredMark: { marginTop: 'auto' },
});
