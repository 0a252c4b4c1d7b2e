import type { TextInputProps } from 'react-native';

/** Properties of a text field that report where along it a tap lands. */
export const onTapAt = (report: (x: number) => void): Pick<TextInputProps, 'onPressIn'> => ({
  onPressIn: (event) => report(event.nativeEvent.locationX),
});
