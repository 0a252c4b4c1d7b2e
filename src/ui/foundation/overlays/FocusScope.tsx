import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

interface FocusScopeProps {
  /** Leaves the overlay. Without it the overlay stays until its own controls close it. */
  onLeave?: () => void;
}

/** Stands in an open overlay: the phone's Back button leaves the overlay, not the screen below it. */
export function FocusScope({ onLeave }: FocusScopeProps) {
  const leave = useEffectEvent(() => {
    onLeave?.();
    return true;
  });
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => leave());
    return () => subscription.remove();
  }, []);
  return null;
}
