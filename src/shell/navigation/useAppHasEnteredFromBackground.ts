import { useFocusEffect } from 'expo-router';
import { useCallback, useEffectEvent } from 'react';

type Callbacks = { onEntered: () => void; onExited?: () => void };

/** Tells when a person comes to this screen and when they leave it for another one. Other apps don't count. */
export function useAppHasEnteredFromBackground({ onEntered, onExited }: Callbacks) {
  const enter = useEffectEvent(onEntered);
  const exit = useEffectEvent(() => onExited?.());
  useFocusEffect(
    // `useFocusEffect` takes a new function for leaving and coming back, so this one stays the same.
    useCallback(() => {
      enter();
      return () => exit();
    }, []),
  );
}
