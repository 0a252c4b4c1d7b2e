/** A page has no say in how bright its screen is. */
export const brightenScreen = () => () => {};
