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

/** On a phone the permission changes only while the app is in the background, so there is nothing to tell. */
export const onLocationPermissionChange = (_listener: () => void) => () => {};

// Android would ask at each start to switch the location on.
const coarsely = { accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false };

/** A phone goes on looking for its position and never says that it has none, as a browser does. */
export const watchPosition = (
  onFix: (coordinates: DeviceCoordinates) => void,
  _onNone: () => void,
): Promise<{ remove: () => void }> =>
  watchPositionAsync({ ...coarsely, timeInterval: 300_000, distanceInterval: 100 }, ({ coords }) => onFix(coords));

/** Asks for no permission, and fails without one. */
export const readCurrentPosition = async (): Promise<DeviceCoordinates> =>
  (await getCurrentPositionAsync(coarsely)).coords;
export const readLastKnownPosition = async (maxAge = Number.MAX_VALUE): Promise<DeviceCoordinates | undefined> =>
  (await getLastKnownPositionAsync({ maxAge }))?.coords;

export const openLocationSettings = () => openAppSettings('Location');
