import { useIsFocused } from 'expo-router';
import { useIsAppActive } from './useIsAppActive';

export function useIsAppActiveAndFocused() {
  const isActive = useIsAppActive();
  const isFocused = useIsFocused();
  return isActive && isFocused;
}
