import { Linking } from 'react-native';

/** Opens where people give a permission that they refused. The browser's twin needs its name to explain the way. */
export const openAppSettings = (_permission: string) => Linking.openSettings();
