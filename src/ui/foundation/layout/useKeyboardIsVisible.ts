import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** True from the moment the on-screen keyboard has finished appearing until it has gone. */
export function useKeyboardIsVisible() {
  const [isKeyboardVisible, setVisible] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return { isKeyboardVisible };
}
