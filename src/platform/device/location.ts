import {
  Accuracy,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Linking } from 'react-native';

export type LocationPermission = { granted: boolean; canAskAgain: boolean };
export type DeviceCoordinates = { latitude: number; longitude: number };

export const readLocationPermission = (): Promise<LocationPermission> => getForegroundPermissionsAsync();
export const askForLocationPermission = (): Promise<LocationPermission> => requestForegroundPermissionsAsync();

/** A phone doesn't tell: the permission changes only while the app is in the background. */
export const onLocationPermissionChange = (_listener: () => void) => () => {};

export const watchPosition = (onFix: (coordinates: DeviceCoordinates) => void): Promise<{ remove: () => void }> =>
  watchPositionAsync({ accuracy: Accuracy.Balanced, timeInterval: 300_000, distanceInterval: 100 }, ({ coords }) =>
    onFix(coords),
  );

export const openLocationSettings = () => Linking.openSettings();
