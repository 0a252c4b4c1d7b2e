import { useFocusEffect } from 'expo-router';
import { useCallback, useEffectEvent } from 'react';

type Callbacks = { onEntered: () => void; onExited?: () => void };

/** Tells when a person comes to this screen and when they leave it for another one. Other apps don't count. */
export function useAppHasEnteredFromBackground({ onEntered, onExited }: Callbacks) {
  const enter = useEffectEvent(onEntered);
  const exit = useEffectEvent(() => onExited?.());
  useFocusEffect(
    // One function for good: a new one would count as leaving and coming back.
    useCallback(() => {
      enter();
      return () => exit();
    }, []),
  );
}
