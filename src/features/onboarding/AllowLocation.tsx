import { useEffect, useState } from 'react';
import {
  askForLocationPermission,
  type LocationPermission,
  openLocationSettings,
  readLocationPermission,
} from '@/platform/device/location';
import { OnboardingColors } from '@/ui/foundation/tokens/onboardingLook';
import { useOnboardingStep } from './flow/useOnboardingStep';
import { AllowPermissionsScreen, usePermissionButton } from './kit/AllowPermissionsScreen';

const { accent, background } = OnboardingColors.location;

export function AllowLocation() {
  const { counter, complete, skip } = useOnboardingStep('Location');
  const [permission, setPermission] = useState<LocationPermission>();

  useEffect(() => {
    readLocationPermission().then(setPermission, () => {});
  }, []);

  const button = usePermissionButton({
    permission,
    askText: 'Use current location',
    ask: () => askForLocationPermission().then(setPermission),
    openSettings: openLocationSettings,
    onDone: complete,
  });

  return (
    <AllowPermissionsScreen
      {...button}
      counter={counter}
      title="your city, your world."
      description="Wherever you are, discover what's happening around you."
      backgroundColor={background}
      accentColor={accent}
      onPressSecondaryButton={skip}
    />
  );
}
