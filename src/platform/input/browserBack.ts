/** A browser's Back button changes the page under whatever lies over it. A phone's closes that first. */
export const onBrowserBack = (_listener: () => void) => () => {};

/** For a library's modal, which nobody else can close. Returns the function that stops it. */
export const closeModalOnBrowserBack = () => () => {};
