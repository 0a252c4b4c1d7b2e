/** The exit animation of a view that may go away together with its whole screen. */
export const onLeaving = <Animation>(animation: Animation): Animation | undefined => animation;
