import { Alert, type AlertButton } from 'react-native';
import { noteAnswer } from './alertQueue';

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
        noteAnswer();
        (onPress as (() => void) | undefined)?.();
      },
    })),
    options,
  );
