import { NavigationContext } from 'expo-router/react-navigation';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { register, unregister } from './ClickOutsideRegistry';

interface Options {
  /** Also calls back when the screen loses the focus, and hears no taps until it has it again. */
  triggerOnBlur?: boolean;
  triggerOnUnmount?: boolean;
}

/** Calls back at each tap outside the view that gets the returned reference. */
export function useClickOutside(callback: () => void, { triggerOnBlur = true, triggerOnUnmount = true }: Options = {}) {
  const ref = useRef<View>(null);
  const relay = useEffectEvent(callback);
  // The content of a sheet may have no screen.
  const screen = useContext(NavigationContext);

  useEffect(() => {
    register(ref, () => relay());
    return () => {
      unregister(ref);
      if (triggerOnUnmount) relay();
    };
  }, [triggerOnUnmount]);

  useEffect(() => {
    if (!screen || !triggerOnBlur) return;
    const offFocus = screen.addListener('focus', () => register(ref, () => relay()));
    const offBlur = screen.addListener('blur', () => {
      relay();
      unregister(ref);
    });
    return () => {
      offFocus();
      offBlur();
    };
  }, [screen, triggerOnBlur]);

  return ref;
}
