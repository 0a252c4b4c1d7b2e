import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { OnboardingProgressBar } from '@/ui/controls/progress/OnboardingProgressBar';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { StepCounter } from '../flow/paths';

/** The black page of a step with something to fill in, under its white bar. */
export const FormStepPage = ({ counter, children }: PropsWithChildren<{ counter?: StepCounter }>) => (
  <>
    {counter && <OnboardingProgressBar {...counter} accentColor={Colors.white} />}
    <VEXOSafeArea edges={['top', 'bottom']} style={styles.page}>
      {children}
    </VEXOSafeArea>
  </>
);

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.black } });
