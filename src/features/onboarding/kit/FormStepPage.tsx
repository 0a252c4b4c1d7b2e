import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnboardingProgressBar } from '@/ui/controls/progress/OnboardingProgressBar';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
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

/** A step that could not be loaded must not be the end of onboarding. */
export const StepFailure = ({ onSkip, ...failure }: LoadFailureProps & { onSkip: () => void }) => (
  <View className="flex-1 px-3 pb-2">
    <LoadFailure {...failure} />
    <Button variant="ghost" size="lg" onPress={() => onSkip()}>
      Not now
    </Button>
    <DoubleTapGuard />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.black } });
