/** A browser is no simulator. */
export const isDevice = true;
