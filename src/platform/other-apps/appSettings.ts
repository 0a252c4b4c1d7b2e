import { Linking } from 'react-native';

/** Where people give a permission that they have refused. `_permission` is its name, for who has to explain the way. */
export const openAppSettings = (_permission: string) => Linking.openSettings();
