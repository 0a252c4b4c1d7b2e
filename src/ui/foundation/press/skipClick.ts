/** On phones a drag or a long press is never a press as well. */
export const skipClick = () => {};
