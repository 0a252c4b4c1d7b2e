/** A phone without a browser can't open a link, and then nothing happens. */
export const tryToOpen = (opening: Promise<unknown>) => void opening.catch(() => {});
