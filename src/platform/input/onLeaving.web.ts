/** In a browser such an animation takes the view out of a parent that is gone already, and throws. */
export const onLeaving = <Animation>(_animation: Animation): Animation | undefined => undefined;
