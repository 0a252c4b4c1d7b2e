/** On a phone nothing but its Back button leaves a page, which `useBackButton` hears. */
export const guardPage = (_ask: () => void) => () => {};
