import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';

const hasDismissed = async (key: string) => !!(await AsyncStorage.getItem(key));

/** A hook that has read the key keeps its answer until it is mounted again. */
export const unsetHasDismissed = (key: string) => void AsyncStorage.removeItem(key).catch(() => {});

/** Remembers on this device that something was seen. `hasSeen` is absent until the device has answered. */
export function useDeviceSavedDismissal(key: string) {
  const [hasSeen, setSeen] = useState<boolean>();

  useEffect(() => {
    // What can't be read stays unanswered, so that nothing shows.
    hasDismissed(key).then(setSeen, () => {});
  }, [key]);

  const setHasSeen = () =>
    AsyncStorage.setItem(key, 'yes').then(
      () => setSeen(true),
      () => {},
    );

  return { hasSeen, setHasSeen, isLoading: hasSeen === undefined };
}
