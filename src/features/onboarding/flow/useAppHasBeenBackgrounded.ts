import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back once each time the app goes to the background, with or without passing through "inactive". */
export function useAppHasBeenBackgrounded(callback: () => void) {
  const onBackgrounded = useEffectEvent(callback);

  useEffect(() => {
    let before = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background' && (before === 'active' || before === 'inactive')) onBackgrounded();
      before = state;
    });
    return () => subscription.remove();
  }, []);
}
