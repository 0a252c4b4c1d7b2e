import type { Alert } from 'react-native';
import { alertQueue } from './alertQueue';

export const alert: typeof Alert.alert = (title, message, buttons, options) =>
  alertQueue.add({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], options });
