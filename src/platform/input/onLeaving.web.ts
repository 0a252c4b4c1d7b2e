/** In a browser Reanimated fails when a view leaves with its whole parent, so there it leaves without animation. */
export const onLeaving = <Animation>(_animation: Animation): Animation | undefined => undefined;
