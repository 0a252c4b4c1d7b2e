import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { register, unregister } from './registry';

/** Calls back at each tap outside the view that gets the returned reference. */
export function useClickOutside(callback: () => void) {
  const ref = useRef<View>(null);
  const relay = useEffectEvent(callback);

  useEffect(() => {
    register(ref, () => relay());
    return () => unregister(ref);
  }, []);

  return ref;
}
