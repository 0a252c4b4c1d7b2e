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

/** Where this phone can be reached; nothing as long as it doesn't allow notifications. It never asks. */
export async function getPushTokens() {
  const projectId = settings.pushProjectId;
  if (!projectId) return undefined; // the push service issues no token without it
  const { granted } = await getPermissionsAsync();
  if (!granted) return undefined;
  await openChannel();
  const [expo, device] = await Promise.all([getExpoPushTokenAsync({ projectId }), getDevicePushTokenAsync()]);
  return { expoToken: expo.data, deviceToken: String(device.data) };
}

/** Shows the system's question, if it may still be asked. */
export async function requestPushPermission() {
  await openChannel(); // newer Androids don't ask for an app without one
  await requestPermissionsAsync();
}

async function openChannel() {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync('default', { name: 'default', importance: AndroidImportance.MAX });
}
