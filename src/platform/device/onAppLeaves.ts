import { AppState } from 'react-native';

/** Tells of the last moment at which the app surely runs: after it the system may end it without a word. */
export function onAppLeaves(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => state !== 'active' && listener());
  return () => subscription.remove();
}
