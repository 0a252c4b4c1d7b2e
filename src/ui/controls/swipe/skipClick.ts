/** On phones a drag takes the touch from what is pressed. */
export const skipClick = () => {};
