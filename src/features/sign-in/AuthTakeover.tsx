import { StyleSheet, View } from 'react-native';
import { WebViewAuthOverlay } from './login-page/WebViewAuthOverlay';
import { BaseAuthTakeover, type TakeoverProps } from './takeover/BaseAuthTakeover';

/** The takeover of a tab whose content needs a session. */
const UnauthedScreenVariant = (props: TakeoverProps) => (
  <View style={StyleSheet.absoluteFill}>
    <BaseAuthTakeover {...props} />
  </View>
);

/** The ways to ask for a sign-in in place of a screen's content. Before a single action, use `useAuthAnywhereModal`. */
export const AuthTakeover = {
  Base: BaseAuthTakeover,
  UnauthedPage: UnauthedScreenVariant,
  WebViewAuthOverlay,
};
