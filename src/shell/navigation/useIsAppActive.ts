import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** False in the background, and while a dialog of the system covers the app. */
export const useIsAppActive = () => useSyncExternalStore(subscribe, () => AppState.currentState === 'active');
