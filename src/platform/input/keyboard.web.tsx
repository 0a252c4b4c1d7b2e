import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import type {
  KeyboardProvider as NativeKeyboardProvider,
  KeyboardStickyView as NativeStickyView,
} from 'react-native-keyboard-controller';
import { useSharedValue } from 'react-native-reanimated';
import type { KeyboardAwareScrollViewProps } from './keyboard';

export { KeyboardAvoidingView } from 'react-native';

/** A browser makes room for the keyboard by itself. */
export const KeyboardProvider: typeof NativeKeyboardProvider = ({ children }: PropsWithChildren) => <>{children}</>;

export const KeyboardAwareScrollView = ({ keyboardVerticalOffset: _, ...props }: KeyboardAwareScrollViewProps) => (
  <ScrollView {...props} />
);

export const KeyboardStickyView = View as unknown as typeof NativeStickyView;

/** A browser's keyboard makes the page smaller. */
export const readKeyboardHeight = (_systemBar: number) => 0;

export const useKeyboardProgress = () => useSharedValue(0);
