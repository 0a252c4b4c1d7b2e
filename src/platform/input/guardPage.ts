let guards = 0;

/** Whether something is unfinished on the page that is shown. */
export const isPageGuarded = () => guards > 0;

/** On a phone only its Back button leaves a page by itself, which `useBackButton` hears. Links and push messages ask. */
export function guardPage(_onBack: () => void) {
  guards++;
  return () => {
    guards--;
  };
}
