import { useEffect } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView as PlainAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';
import {
  KeyboardAvoidingView as FollowingAvoidingView,
  KeyboardAwareScrollView as FollowingScrollView,
  useKeyboardController,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';

export { KeyboardProvider, KeyboardStickyView } from 'react-native-keyboard-controller';

/** On Android the keyboard library's provider is switched off, so its view would never hear of the keyboard. */
export const KeyboardAvoidingView = Platform.OS === 'android' ? PlainAvoidingView : FollowingAvoidingView;

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** The height of what stands above the view's parent: Android's view knows only its place in that parent. */
  keyboardVerticalOffset?: number;
}

/** Keeps the focused input above the keyboard, and stays where it is when the keyboard goes. */
export const KeyboardAwareScrollView = ({ keyboardVerticalOffset, ...props }: KeyboardAwareScrollViewProps) =>
  Platform.OS === 'android' ? (
    <PlainAvoidingView behavior="padding" keyboardVerticalOffset={keyboardVerticalOffset} style={{ flex: 1 }}>
      <ScrollView {...props} />
    </PlainAvoidingView>
  ) : (
    <FollowingScrollView disableScrollOnKeyboardHide {...props} />
  );

/** What the keyboard covers of the screen at this moment. Android leaves out the system's bar, on which it stands. */
export function readKeyboardHeight(systemBar: number) {
  const height = Keyboard.metrics()?.height ?? 0;
  return height && Platform.OS === 'android' ? height + systemBar : height;
}

/** From 0 to 1 as the keyboard rises. On Android the provider is switched on for as long as somebody listens. */
export function useKeyboardProgress() {
  const { setEnabled } = useKeyboardController();
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    setEnabled(countListeners(1) > 0);
    return () => setEnabled(countListeners(-1) > 0);
  }, [setEnabled]);
  return useReanimatedKeyboardAnimation().progress;
}

let listeners = 0;

function countListeners(change: number) {
  listeners += change;
  return listeners;
}
