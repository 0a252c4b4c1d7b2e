import { KeyboardAvoidingView as PlainAvoidingView, Platform, ScrollView, type ScrollViewProps } from 'react-native';
import {
  KeyboardAvoidingView as FollowingAvoidingView,
  KeyboardAwareScrollView as FollowingScrollView,
} from 'react-native-keyboard-controller';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/** On Android the provider is switched off, so the library's view would never hear of the keyboard. */
export const KeyboardAvoidingView = Platform.OS === 'android' ? PlainAvoidingView : FollowingAvoidingView;

/** Keeps the focused input above the keyboard, and stays where it is when the keyboard goes. */
export const KeyboardAwareScrollView = (props: ScrollViewProps) =>
  Platform.OS === 'android' ? (
    <PlainAvoidingView behavior="padding" style={{ flex: 1 }}>
      <ScrollView {...props} />
    </PlainAvoidingView>
  ) : (
    <FollowingScrollView disableScrollOnKeyboardHide {...props} />
  );
