import {
  AndroidImportance,
  getDevicePushTokenAsync,
  getExpoPushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { settings } from '../device/settings';

export type PushPermission = { granted: boolean; canAskAgain: boolean; status: 'granted' | 'denied' | 'undetermined' };
export type PushNotificationTokens = { expoToken: string; deviceToken: string };

export const readPushPermission = (): Promise<PushPermission> => getPermissionsAsync();

/** Shows the system's question, if it may still be asked. */
export async function requestPushPermission(): Promise<PushPermission> {
  await openChannel(); // newer Androids don't ask for an app without one
  return requestPermissionsAsync();
}

/** Where this phone can be reached; nothing as long as it doesn't allow notifications. It never asks. */
export async function getPushTokens(): Promise<PushNotificationTokens | undefined> {
  const projectId = settings.pushProjectId;
  if (!projectId) return undefined; // the push service issues no token without it
  const { granted } = await readPushPermission();
  if (!granted) return undefined;
  await openChannel();
  const [expo, device] = await Promise.all([getExpoPushTokenAsync({ projectId }), getDevicePushTokenAsync()]);
  return { expoToken: expo.data, deviceToken: String(device.data) };
}

async function openChannel() {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync('default', { name: 'default', importance: AndroidImportance.MAX });
}
