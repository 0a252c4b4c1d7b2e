import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  /** Counted from 0. */
  currentStep: number;
  totalSteps: number;
  accentColor: string;
}

/** A thin line over the top of the screen, with one piece for each step. */
export function OnboardingProgressBar({ currentStep, totalSteps, accentColor }: Props) {
  const { top } = useSafeAreaInsets();
  const steps = Array.from({ length: totalSteps }, (_, step) => step);
  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={1}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep + 1}
      style={[styles.bar, { top: top + Spacing.M }]}
    >
      {steps.map((step) => (
        <View
          key={step}
          style={[styles.segment, { backgroundColor: accentColor, opacity: step <= currentStep ? 1 : 0.3 }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: Spacing.L, right: Spacing.L, zIndex: 1, flexDirection: 'row', gap: Spacing.S },
  segment: { flex: 1, height: 2, borderRadius: 2 },
});
