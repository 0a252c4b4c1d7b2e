import { Alert, type AlertButton } from 'react-native';
import { alertQueue } from './alertQueue';

export const alert: typeof Alert.alert = (
  title,
  message,
  buttons: readonly AlertButton[] = [{ text: 'OK' }],
  options,
) =>
  Alert.alert(
    title,
    message,
    buttons.map(({ onPress, ...button }) => ({
      ...button,
      onPress() {
        alertQueue.noteAnswer();
        (onPress as (() => void) | undefined)?.();
      },
    })),
    options,
  );
