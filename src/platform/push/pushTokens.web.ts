import AsyncStorage from '@react-native-async-storage/async-storage';
import { alert } from '../dialogs/alert.web';
import type { PushNotificationTokens, PushPermission } from './pushTokens';

/** Holds "denied" after a refusal, and after a yes the token that this browser has made up. */
const KEY = 'stand-in-push-token';
const DENIED = 'denied';

const waiting = new Set<() => void>();

export function onPushesAllowed(listener: () => void) {
  waiting.add(listener);
  return () => void waiting.delete(listener);
}

export async function readPushPermission(): Promise<PushPermission> {
  const answer = await AsyncStorage.getItem(KEY);
  if (!answer) return { granted: false, canAskAgain: true, status: 'undetermined' };
  if (answer === DENIED) return { granted: false, canAskAgain: false, status: 'denied' };
  return { granted: true, canAskAgain: true, status: 'granted' };
}

const ask = () =>
  new Promise<string | undefined>((answer) =>
    alert(
      'Allow notifications?',
      "No push service reaches a browser. The local server's push page stands in for one.",
      [
        { text: "Don't Allow", style: 'cancel', onPress: () => answer(DENIED) },
        { text: 'Allow', onPress: () => answer(`browser-${Math.random().toString(36).slice(2)}`) },
      ],
      { onDismiss: () => answer(undefined) },
    ),
  );

export async function requestPushPermission(): Promise<PushPermission> {
  const { status } = await readPushPermission();
  const answer = status === 'undetermined' && (await ask());
  if (answer) await AsyncStorage.setItem(KEY, answer);
  if (answer && answer !== DENIED) for (const listener of waiting) listener();
  return readPushPermission();
}

export async function getPushTokens(): Promise<PushNotificationTokens | undefined> {
  const token = await AsyncStorage.getItem(KEY);
  return token && token !== DENIED ? { expoToken: `StandInPushToken[${token}]`, deviceToken: token } : undefined;
}
