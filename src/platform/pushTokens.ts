import {
  AndroidImportance,
  getDevicePushTokenAsync,
  getExpoPushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';

/** Where this phone can be reached; nothing as long as it doesn't allow notifications. It never asks. */
export async function getPushTokens() {
  const { granted } = await getPermissionsAsync();
  if (!granted) return undefined;
  await openChannel();
  const [expo, device] = await Promise.all([getExpoPushTokenAsync(), getDevicePushTokenAsync()]);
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
