import * as Brightness from 'expo-brightness';
import { Platform } from 'react-native';

/** Lights the screen up until the returned function is called. A phone that won't is no reason to fail. */
export function brightenScreen(): () => void {
  const before = Brightness.getBrightnessAsync();
  const lit = before.then(() => Brightness.setBrightnessAsync(1)).catch(() => {});
  return () =>
    void lit
      // Android goes back to its own setting; elsewhere the old value is written back.
      .then(async () =>
        Platform.OS === 'android'
          ? Brightness.restoreSystemBrightnessAsync()
          : Brightness.setBrightnessAsync(await before),
      )
      .catch(() => {});
}
