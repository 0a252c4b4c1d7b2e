import { useEffect } from 'react';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { OnboardingColors } from '@/ui/foundation/tokens/onboardingLook';
import { STEP_NAMES } from './flow/paths';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AllowPermissionsScreen } from './kit/AllowPermissionsScreen';

const { accent, background } = OnboardingColors.start;

/** Offers the guided steps, or the short path. */
export function StartOnboarding() {
  const { complete, skip } = useOnboardingStep('StartOnboarding');
  const { trackOnboardingStarted } = useTrackRudderStackEvent();

  useEffect(() => {
    void trackOnboardingStarted({ params: { stepName: STEP_NAMES.StartOnboarding } });
  }, [trackOnboardingStarted]);

  return (
    <AllowPermissionsScreen
      header={<VexoLogo size={25} height={40} className="text-primary" />}
      title="want the best events?"
      description="Two minutes to personalize your feed and find events you'll love."
      maxDescriptionTextWidth={300}
      contentContainerStyle={{ gap: 100 }}
      backgroundColor={background}
      accentColor={accent}
      primaryButtonText="Let's do it"
      primaryButtonTextColor={background}
      onPressPrimaryButton={complete}
      onPressSecondaryButton={skip}
    />
  );
}
