import { View } from 'react-native';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/layout/LoadFailure';
import { Button } from '@/ui/foundation/press/Button';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';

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
