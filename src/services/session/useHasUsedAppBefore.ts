import AsyncStorage from '@react-native-async-storage/async-storage';
import { captureException } from '../telemetry/sentry';

const KEY = 'has_used_app_before';

const operations = {
  /** A device that can't tell counts as new. */
  async checkHasUsedAppBefore() {
    try {
      return (await AsyncStorage.getItem(KEY)) !== null;
    } catch (error) {
      captureException(error);
      return false;
    }
  },
  setHasUsedAppBefore: () => AsyncStorage.setItem(KEY, 'yup!'),
  resetHasUsedAppBefore: () => AsyncStorage.removeItem(KEY),
};

/** What the device remembers of the onboarding. Screens ask `useHasUsedAppBeforeContext`. */
export const useHasUsedAppBefore = () => operations;
