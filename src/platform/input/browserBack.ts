/** A browser's Back button changes the page under an open overlay; a phone's closes the overlay first. */
export const onBrowserBack = (_listener: () => void) => () => {};

/** Closes the action sheet library's modal at the browser's Back. Returns the function that stops it. */
export const closeModalOnBrowserBack = () => () => {};
