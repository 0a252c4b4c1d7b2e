/** The layout animation of a view that moves, and may change its size as well. */
export const onMoving = <Animation>(animation: Animation): Animation | undefined => animation;
