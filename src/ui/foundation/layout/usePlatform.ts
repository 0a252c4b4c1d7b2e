import { Platform } from 'react-native';

const platform = { isAndroid: Platform.OS === 'android', isIOS: Platform.OS === 'ios', isWeb: Platform.OS === 'web' };

/** The operating system of this build. It holds no state and may be called anywhere. */
export const usePlatform = () => platform;
