/** In a browser such an animation stretches all that the view holds. */
export const onMoving = <Animation>(_animation: Animation): Animation | undefined => undefined;
