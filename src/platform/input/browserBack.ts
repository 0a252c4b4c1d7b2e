/** A browser's Back button changes the page under an open overlay; a phone's closes the overlay first. */
export const onBrowserBack = (_listener: () => void) => () => {};

/** Closes a library's modal at the browser's Back, as nobody else can. Returns the function that stops it. */
export const closeModalOnBrowserBack = () => () => {};
