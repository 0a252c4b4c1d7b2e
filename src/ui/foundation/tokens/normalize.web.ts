/** A browser window has no design size to be scaled to. */
export const normalize = (size: number) => size;
