/*
 * Shows ProgressBar fed by a fraction or by a step count, and the separate bar for onboarding. One
 * bar follows state that four buttons set, so its movement between values can be watched; the
 * others are fixed.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { OnboardingProgressBar } from '@/ui/controls/progress/OnboardingProgressBar';
import { ProgressBar } from '@/ui/controls/progress/ProgressBar';
import { Row } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Specimen } from '../../Specimen';

/**
 * The dark strip of fixed height gives the bar a ground and room to sit in.
 */
const Sample = (bar: ComponentProps<typeof ProgressBar>) => (
  <View className="h-8 rounded-lg bg-neutral-900">
    <ProgressBar {...bar} />
  </View>
);

export function ProgressBars() {
  // Equals the second button's value, so pressing 0.33 first changes nothing.
  const [progress, setProgress] = useState(0.33);
  // Steps cover the start, with 0 of 2, and points on the way. In OnboardingProgressBar
  // currentStep counts from 0, so 2 is the third of seven.
  return (
    <>
      <Specimen name="moving">
        <Sample progress={progress} />
        <Row gap={2}>
          {[0, 0.33, 0.66, 1].map((value) => (
            <Button key={value} size="sm" variant="outline" onPress={() => setProgress(value)}>
              <Text>{value}</Text>
            </Button>
          ))}
        </Row>
      </Specimen>
      <Specimen name="0, 0.5, 1">
        <Sample progress={0} />
        <Sample progress={0.5} />
        <Sample progress={1} />
      </Specimen>
      <Specimen name="step 1 of 4, 0 of 2, other colour">
        <Sample step={1} totalSteps={4} />
        <Sample step={0} totalSteps={2} />
        <Sample step={3} totalSteps={5} emptyBackgroundColor={Colors.systemGray5} />
      </Specimen>
      <Specimen name="OnboardingProgressBar: the third of seven steps">
        <View className="h-20 rounded-lg bg-neutral-900">
          <OnboardingProgressBar currentStep={2} totalSteps={7} accentColor={Colors.pink} />
        </View>
      </Specimen>
    </>
  );
}
