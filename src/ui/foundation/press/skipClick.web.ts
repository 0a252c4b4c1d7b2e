/** The browser may end a drag or a long press with a click. This keeps it from arriving. */
export function skipClick() {
  const skip = (event: MouseEvent) => {
    const isFromKey = event.detail === 0;
    if (!isFromKey) event.stopPropagation();
    forget();
  };
  // After a tap the browser also sends mouse events, which whatever acts on touch-down would take for a second press.
  const skipPress = (event: MouseEvent) => event.stopPropagation();
  const forget = () => {
    document.removeEventListener('mousedown', skipPress, true);
    document.removeEventListener('click', skip, true);
    document.removeEventListener('pointerdown', forget, true);
  };
  document.addEventListener('mousedown', skipPress, true);
  document.addEventListener('click', skip, true);
  document.addEventListener('pointerdown', forget, true);
}
