const chosenBySpace =
  '[role=radio], [role=checkbox], [role=switch], [role=tab], [role=option], [role=combobox]:not(input)';

// The browser's pressables answer the space key only as buttons.
if (typeof document !== 'undefined') {
  document.addEventListener('keydown', (event) => {
    const { target } = event;
    if (event.key !== ' ' || !(target instanceof HTMLElement) || !target.matches(chosenBySpace)) return;
    event.preventDefault();
    if (!event.repeat) target.click();
  });
}
