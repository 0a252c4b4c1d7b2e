/** The browser may end a drag or a long press with a click. This keeps it from arriving. */
export function skipClick() {
  const skip = (event: MouseEvent) => {
    const isFromKey = event.detail === 0;
    if (!isFromKey) keepAway(event);
    forget();
  };
  const forget = () => {
    window.removeEventListener('mousedown', keepAway, true);
    window.removeEventListener('click', skip, true);
    window.removeEventListener('pointerdown', forget, true);
  };
  // After a tap the browser also sends mouse events, which whatever acts on touch-down would take for a second press.
  window.addEventListener('mousedown', keepAway, true);
  window.addEventListener('click', skip, true);
  window.addEventListener('pointerdown', forget, true);
}

/** Also from the browser itself, which would take the keyboard from a field that has just got it. */
function keepAway(event: MouseEvent) {
  event.stopPropagation();
  event.preventDefault();
}
