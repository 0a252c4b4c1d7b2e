import { StyleSheet, View } from 'react-native';
import { BaseAuthTakeover, type TakeoverProps } from './BaseAuthTakeover';

/** The takeover of a tab whose content needs a session. */
export const UnauthedScreenVariant = (props: TakeoverProps) => (
  <View style={StyleSheet.absoluteFill}>
    <BaseAuthTakeover {...props} />
  </View>
);
