import { KeyboardAvoidingView as PlainAvoidingView, Platform } from 'react-native';
import { KeyboardAvoidingView as FollowingAvoidingView } from 'react-native-keyboard-controller';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/** On Android the provider is switched off, so the library's view would never hear of the keyboard. */
export const KeyboardAvoidingView = Platform.OS === 'android' ? PlainAvoidingView : FollowingAvoidingView;
