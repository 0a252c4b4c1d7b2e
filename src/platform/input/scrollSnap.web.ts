import type { ViewStyle } from 'react-native';

/** A browser snaps to what asks for it, and "always" keeps a long swipe from passing pages. */
export const snappingPage = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

// A step of a mouse's wheel or an arrow key moves less than half a page, so the browser would spring back each time.
// Here a step turns the page, and so does a whole swipe on a touchpad, which comes as many steps.

const SWIPE_PAUSE_MS = 150;
const SMALL_STEP = 10;
const TURN_MS = 500;
const KEYS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

let lastWheel = 0;
/** How large the steps of this swipe grew, and how small they have become since. */
let largest = 0;
let smallest = 0;

globalThis.addEventListener?.('wheel', onWheel, { passive: false });
globalThis.addEventListener?.('keydown', onKey);

function onWheel(event: WheelEvent) {
  const pager = findPager();
  if (event.ctrlKey || !pager?.contains(event.target as Element)) return;
  event.preventDefault();
  if (isNewSwipe(event)) turn(pager, Math.sign(event.deltaY));
  lastWheel = event.timeStamp;
}

/** A touchpad's steps go on after the fingers have left, ever smaller, until they swipe again. */
function isNewSwipe({ timeStamp, deltaY }: WheelEvent) {
  const step = Math.abs(deltaY);
  const growsAgain = smallest < largest / 2 && step > Math.max(2 * smallest, SMALL_STEP);
  const isNew = timeStamp - lastWheel > SWIPE_PAUSE_MS || growsAgain;
  largest = isNew ? step : Math.max(largest, step);
  smallest = isNew || step === largest ? step : Math.min(smallest, step);
  return isNew;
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

let goal = { top: 0, until: 0 };

/** Turns one page, counted from where an earlier turn will end that is still under way. */
function turn(pager: Element, direction: number) {
  const from = performance.now() < goal.until ? goal.top : pager.scrollTop;
  const pages = Math.round(from / pager.clientHeight) + direction;
  const top = Math.min(Math.max(pages * pager.clientHeight, 0), pager.scrollHeight - pager.clientHeight);
  goal = { top, until: performance.now() + TURN_MS };
  pager.scroll({ top, behavior: 'smooth' }); // react-native-web puts its own `scrollTo` on the element
}
