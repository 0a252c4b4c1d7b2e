/** In a browser Reanimated stretches all that a moving view holds, so there it moves without animation. */
export const useMoving = <Animation>(_animation: Animation): Animation | undefined => undefined;
