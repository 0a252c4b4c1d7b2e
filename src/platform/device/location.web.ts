import { openAppSettings } from '../other-apps/appSettings.web';
import type { DeviceCoordinates, LocationPermission } from './location';

const PERMISSION_DENIED = 1;

const queryPermission = async () => globalThis.navigator?.permissions?.query({ name: 'geolocation' });

/** Safari goes on saying "prompt" after it was answered. */
let wasGranted = false;

export async function readLocationPermission(): Promise<LocationPermission> {
  if (!globalThis.navigator?.geolocation) return { granted: false, canAskAgain: false };
  const state = (await queryPermission())?.state ?? 'prompt';
  return { granted: state === 'granted' || (state === 'prompt' && wasGranted), canAskAgain: state !== 'denied' };
}

/** A browser asks only when a position is wanted, and may never find one: so a changed permission is an answer too. */
export const askForLocationPermission = () =>
  new Promise<LocationPermission>((resolve) => {
    const stop = onLocationPermissionChange(() => resolve(readLocationPermission().finally(stop)));
    const answer = (granted: boolean) => {
      stop();
      wasGranted = granted;
      resolve({ granted, canAskAgain: granted });
    };
    navigator.geolocation.getCurrentPosition(
      () => answer(true),
      ({ code }) => answer(code !== PERMISSION_DENIED),
    );
  });

export function onLocationPermissionChange(listener: () => void) {
  const status = queryPermission().catch(() => undefined);
  void status.then((known) => known?.addEventListener('change', listener));
  return () => void status.then((known) => known?.removeEventListener('change', listener));
}

export async function watchPosition(onFix: (coordinates: DeviceCoordinates) => void, onNone: () => void) {
  const { geolocation } = navigator;
  const id = geolocation.watchPosition(
    ({ coords: { latitude, longitude } }) => onFix({ latitude, longitude }),
    onNone,
    { maximumAge: 300_000 },
  );
  return { remove: () => geolocation.clearWatch(id) };
}

export const openLocationSettings = () => openAppSettings('Location');

const readPosition = (options: PositionOptions) =>
  new Promise<DeviceCoordinates>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      options,
    ),
  );

export const readCurrentPosition = () => readPosition({ maximumAge: 300_000, timeout: 15_000 });
export const readLastKnownPosition = (maximumAge = Infinity): Promise<DeviceCoordinates | undefined> =>
  readPosition({ maximumAge, timeout: 0 }).catch(() => undefined);
