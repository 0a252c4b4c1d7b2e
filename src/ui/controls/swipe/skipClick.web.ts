/** The browser sends a click to where a mouse began to drag. This keeps it from getting there. */
export function skipClick() {
  const skip = (event: Event) => {
    event.stopPropagation();
    forget();
  };
  const forget = () => {
    document.removeEventListener('click', skip, true);
    document.removeEventListener('pointerdown', forget, true);
  };
  document.addEventListener('click', skip, true);
  document.addEventListener('pointerdown', forget, true);
}
