import { Platform } from 'react-native';
import { isDevice } from '@/platform/device/device';

const platform = {
  isAndroid: Platform.OS === 'android',
  isIOS: Platform.OS === 'ios',
  isWeb: Platform.OS === 'web',
  isDevice,
};

/** The operating system of this build, and whether a real device runs it. It holds no state and may be called anywhere. */
export const usePlatform = () => platform;
