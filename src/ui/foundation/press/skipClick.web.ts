/** The browser may end a drag or a long press with a click. This keeps it from arriving. */
export function skipClick() {
  const skip = (event: MouseEvent) => {
    const isFromKey = event.detail === 0;
    if (!isFromKey) event.stopPropagation();
    forget();
  };
  const forget = () => {
    document.removeEventListener('click', skip, true);
    document.removeEventListener('pointerdown', forget, true);
  };
  document.addEventListener('click', skip, true);
  document.addEventListener('pointerdown', forget, true);
}
