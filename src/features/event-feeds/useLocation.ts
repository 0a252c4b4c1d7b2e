import { useEffect, useState } from 'react';
import {
  askForLocationPermission,
  type DeviceCoordinates,
  type LocationPermission,
  onLocationPermissionChange,
  readLocationPermission,
  watchPosition,
} from '@/platform/device/location';
import { onAppReturns } from '@/platform/device/onAppReturns';
import { settleWithin } from '@/services/settleWithin';

const READ_WITHIN = 5000;
const ANSWER_WITHIN = 10_000;
const FIRST_FIX_WITHIN = 15_000;

let prompt: Promise<LocationPermission | undefined> | undefined;

/** Home and explore share one prompt for each start of the app. */
function askOnce() {
  prompt ??= askForLocationPermission().finally(() => {
    prompt = Promise.resolve(undefined);
  });
  return prompt;
}

async function checkLocationPermission({ mayAsk }: { mayAsk: boolean }) {
  const known = await settleWithin(READ_WITHIN, readLocationPermission());
  if (known?.granted || known?.canAskAgain === false || !mayAsk) return !!known?.granted;
  return !!(await settleWithin(ANSWER_WITHIN, askOnce()))?.granted;
}

/** Where the device is: its first fix, kept for as long as the caller lives. */
export function useLocation(enabled = true) {
  const [location, setLocation] = useState<DeviceCoordinates>();
  const [isGranted, setIsGranted] = useState(false);
  const [isWaiting, setIsWaiting] = useState(true);
  const isLooking = enabled && !location;

  useEffect(() => {
    if (!isLooking) return;
    void checkLocationPermission({ mayAsk: true }).then((granted) =>
      granted ? setIsGranted(true) : setIsWaiting(false),
    );

    // On Android the prompt itself sends the app to the background and back, so a return only reads the permission.
    const readAgain = () =>
      void checkLocationPermission({ mayAsk: false }).then((granted) => granted && setIsGranted(true));
    const stops = [onAppReturns(readAgain), onLocationPermissionChange(readAgain)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isLooking]);

  useEffect(() => {
    if (!isLooking || !isGranted) return;
    const stopWaiting = () => setIsWaiting(false);
    const timer = setTimeout(stopWaiting, FIRST_FIX_WITHIN);
    const watch = watchPosition((fix) => setLocation((first) => first ?? fix), stopWaiting).catch(stopWaiting);
    return () => {
      clearTimeout(timer);
      void watch.then((subscription) => subscription?.remove());
    };
  }, [isLooking, isGranted]);

  const locationLoading = isWaiting && !location;
  return { location, locationLoading, locationDenied: !isGranted && !locationLoading };
}
