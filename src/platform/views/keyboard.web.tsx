import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import type { KeyboardProvider as NativeKeyboardProvider } from 'react-native-keyboard-controller';

export { KeyboardAvoidingView } from 'react-native';

/** A browser makes room for the keyboard by itself. */
export const KeyboardProvider: typeof NativeKeyboardProvider = ({ children }: PropsWithChildren) => <>{children}</>;

export const KeyboardAwareScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;
