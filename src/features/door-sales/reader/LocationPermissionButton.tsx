import { openLocationSettings } from '@/platform/device/location';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { SellAtTheDoorLocation } from './useSellAtTheDoorLocation';

type Props = { location: SellAtTheDoorLocation; onSettingsUnavailable: () => void };

/** Asks for the location, or leads to the settings once the system asks no more. */
export function LocationPermissionButton({ location, onSettingsUnavailable }: Props) {
  const { showToast } = useToast();
  const openSettings = () =>
    openLocationSettings().catch(() => {
      showToast({ type: 'error', title: 'Unable to open settings' });
      onSettingsUnavailable();
    });

  return (
    <PillButton
      textVariants={['bold']}
      onPress={location.canRequest ? location.requestLocationPermission : openSettings}
    >
      {location.canRequest ? 'Request Location Permission' : 'Go to Settings'}
    </PillButton>
  );
}
