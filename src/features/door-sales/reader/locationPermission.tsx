import { useEffect, useState } from 'react';
import { View } from 'react-native';
import {
  askForLocationPermission,
  type LocationPermission,
  onLocationPermissionChange,
  openLocationSettings,
  readLocationPermission,
} from '@/platform/device/location';
import { onAppReturns } from '@/platform/device/onAppReturns';
import { PillButton } from '@/ui/controls/small-buttons/PillButton';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { DismissLink, ReaderSheet } from './ReaderSheet';

export type SellAtTheDoorLocation = ReturnType<typeof useSellAtTheDoorLocation>;

const UNKNOWN: LocationPermission = { granted: false, canAskAgain: true };

/** The provider takes no payment from a reader whose place it doesn't know. */
export function useSellAtTheDoorLocation() {
  const [permission, setPermission] = useState<LocationPermission>();

  useEffect(() => {
    const read = () => void readLocationPermission().then(setPermission, () => setPermission(UNKNOWN));
    read();
    // People may allow the location in the system's settings, and come back.
    const stopWaiting = onAppReturns(read);
    const stopListening = onLocationPermissionChange(read);
    return () => {
      stopWaiting();
      stopListening();
    };
  }, []);

  return {
    isLoading: !permission,
    hasPermission: permission?.granted,
    canRequest: permission?.canAskAgain,
    requestLocationPermission: () => askForLocationPermission().then(setPermission, () => {}),
  };
}

export const whyLocationIsNeeded = ({ canRequest }: SellAtTheDoorLocation) =>
  canRequest
    ? 'Grant location permission to start Selling at the Door'
    : 'Go to Settings to grant location permission and start Selling at the Door';

type SheetProps = { location: SellAtTheDoorLocation; backgroundColor: string; onDismiss: () => void };

/** Stands over the sale until the location is allowed. */
export const TapToPayLocationPermissionBottomSheet = ({ location, backgroundColor, onDismiss }: SheetProps) => (
  <ReaderSheet
    isOpen={!location.isLoading && !location.hasPermission}
    onClose={() => {}}
    height={{ part: 0.35, least: 240 }}
    backgroundColor={backgroundColor}
  >
    <Paragraph role="heading" variants={['large', 'semibold', 'center']}>
      {whyLocationIsNeeded(location)}
    </Paragraph>
    <View>
      <LocationPermissionButton location={location} onSettingsUnavailable={onDismiss} />
      <DismissLink onPress={onDismiss} />
    </View>
  </ReaderSheet>
);

type ButtonProps = { location: SellAtTheDoorLocation; onSettingsUnavailable: () => void };

/** Asks for the location, or leads to the settings once the system asks no more. */
export function LocationPermissionButton({ location, onSettingsUnavailable }: ButtonProps) {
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
