type Pull = {
  onMove: (distance: number) => void;
  onEnd: (distance: number) => void;
  /** For a scroll view that is not the frame's first child. */
  isAtTop?: () => boolean;
};

/** Reports a finger that draws the scroll view inside `frame` down although it stands at its top. Browser only. */
export function followPull(
  frame: HTMLElement,
  { onMove, onEnd, isAtTop = () => frame.firstElementChild?.scrollTop === 0 }: Pull,
) {
  let start: Touch | null = null;
  let distance = 0;

  const touchStart = (event: TouchEvent) => {
    start = event.touches.length === 1 && isAtTop() ? event.touches[0] : null;
    distance = 0;
  };
  const touchMove = (event: TouchEvent) => {
    if (!start) return;
    const across = Math.abs(event.touches[0].clientX - start.clientX);
    const down = event.touches[0].clientY - start.clientY;
    // The first move tells a pull from a scroll or a swipe.
    if (!distance && down <= across) {
      start = null;
      return;
    }
    distance = Math.max(down, 0.1);
    event.preventDefault(); // else the browser scrolls, and reloads the page
    onMove(distance);
  };
  const touchEnd = () => {
    if (start && distance) onEnd(distance);
    start = null;
  };
  const touchCancel = () => {
    if (start && distance) onEnd(0);
    start = null;
  };

  const listeners = { touchstart: touchStart, touchmove: touchMove, touchend: touchEnd, touchcancel: touchCancel };
  for (const [name, listener] of Object.entries(listeners)) {
    frame.addEventListener(name, listener as EventListener, { passive: false });
  }
  return () => {
    for (const [name, listener] of Object.entries(listeners))
      frame.removeEventListener(name, listener as EventListener);
  };
}
