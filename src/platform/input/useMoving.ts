import { useReducedMotion } from 'react-native-reanimated';

/**
 * The layout animation of a view that moves, and may change its size as well. Who wants less motion gets none: Reanimated
 * would leave the view where it was.
 */
export const useMoving = <Animation>(animation: Animation): Animation | undefined =>
  useReducedMotion() ? undefined : animation;
