import { AppState } from 'react-native';

/** Tells when a person is back from another app, or from the phone's settings. */
export function onAppReturns(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && listener());
  return () => subscription.remove();
}
