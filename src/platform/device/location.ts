import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { openAppSettings } from '../other-apps/appSettings';

export type LocationPermission = { granted: boolean; canAskAgain: boolean };
export type DeviceCoordinates = { latitude: number; longitude: number };

export const readLocationPermission = (): Promise<LocationPermission> => getForegroundPermissionsAsync();
export const askForLocationPermission = (): Promise<LocationPermission> => requestForegroundPermissionsAsync();

/** A phone doesn't tell: the permission changes only while the app is in the background. */
export const onLocationPermissionChange = (_listener: () => void) => () => {};

/** Only a browser says when it has no position. Both go on looking. */
export const watchPosition = (
  onFix: (coordinates: DeviceCoordinates) => void,
  _onNone: () => void,
): Promise<{ remove: () => void }> =>
  watchPositionAsync({ accuracy: Accuracy.Balanced, timeInterval: 300_000, distanceInterval: 100 }, ({ coords }) =>
    onFix(coords),
  );

/** Neither asks for the permission: without it they fail. */
export const readCurrentPosition = async (): Promise<DeviceCoordinates> =>
  (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced })).coords;
export const readLastKnownPosition = async (): Promise<DeviceCoordinates | undefined> =>
  (await getLastKnownPositionAsync())?.coords;

export const openLocationSettings = () => openAppSettings('Location');
