import { useEffect, useState } from 'react';
import {
  askForLocationPermission,
  type LocationPermission,
  onLocationPermissionChange,
  readLocationPermission,
} from '@/platform/device/location';
import { onAppReturns } from '@/platform/device/onAppReturns';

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
