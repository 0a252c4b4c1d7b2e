import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import type {
  KeyboardProvider as NativeKeyboardProvider,
  KeyboardStickyView as NativeStickyView,
} from 'react-native-keyboard-controller';
import { useSharedValue } from 'react-native-reanimated';

export { KeyboardAvoidingView } from 'react-native';

/** A browser makes room for the keyboard by itself. */
export const KeyboardProvider: typeof NativeKeyboardProvider = ({ children }: PropsWithChildren) => <>{children}</>;

export const KeyboardAwareScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;

export const KeyboardStickyView = View as unknown as typeof NativeStickyView;

export const useKeyboardProgress = () => useSharedValue(0);
