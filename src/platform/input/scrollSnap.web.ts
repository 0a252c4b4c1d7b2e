import type { ViewStyle } from 'react-native';

/** A browser snaps to what asks for it, and "always" keeps a long swipe from passing pages. */
export const snappingPage = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

// A step of a mouse's wheel or an arrow key moves less than half a page, so the browser would spring back each time.
// Here a step turns the page, and so does a whole swipe on a touchpad, which comes as many steps.

const SWIPE_PAUSE_MS = 150;
const KEYS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

let lastWheel = 0;

globalThis.addEventListener?.('wheel', onWheel, { passive: false });
globalThis.addEventListener?.('keydown', onKey);

function onWheel(event: WheelEvent) {
  const pager = findPager();
  if (event.ctrlKey || !pager?.contains(event.target as Element)) return;
  event.preventDefault();
  if (event.timeStamp - lastWheel > SWIPE_PAUSE_MS) turn(pager, Math.sign(event.deltaY));
  lastWheel = event.timeStamp;
}

function onKey(event: KeyboardEvent) {
  const direction = KEYS[event.key];
  const pager = direction && findPager();
  if (!pager || (event.target as Element).matches('input, textarea, select')) return;
  event.preventDefault();
  turn(pager, direction);
}

/** The pager in the middle of the screen, unless a sheet covers it. */
function findPager() {
  const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  let pager = middle?.closest('[style*="scroll-snap-stop"]')?.parentElement;
  while (pager && getComputedStyle(pager).scrollSnapType === 'none') pager = pager.parentElement;
  return pager;
}

const turn = (pager: Element, direction: number) =>
  pager.scrollBy({ top: direction * pager.clientHeight, behavior: 'smooth' });
