/** A browser reports no screenshots. */
export const onScreenshot = (_listener: () => void) => () => {};
