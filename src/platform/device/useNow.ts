import { useSyncExternalStore } from 'react';
import { MINUTE_MS } from '@/domain/units';
import { onAppReturns } from './onAppReturns';

const listeners = new Set<() => void>();
let minute = new Date(0);
let stopClock = () => {};

/** One object for a whole minute, so that React sees no change before it ends. */
function readMinute() {
  const start = Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS;
  if (minute.getTime() !== start) minute = new Date(start);
  return minute;
}

function startClock() {
  let timer: ReturnType<typeof setTimeout>;
  const tick = () => {
    clearTimeout(timer);
    timer = setTimeout(tick, MINUTE_MS - (Date.now() % MINUTE_MS));
    for (const listener of listeners) listener();
  };
  tick();
  const stopListening = onAppReturns(tick); // a phone's timers stand still while another app is open
  return () => {
    clearTimeout(timer);
    stopListening();
  };
}

function subscribe(listener: () => void) {
  if (listeners.size === 0) stopClock = startClock();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) stopClock();
  };
}

/**
 * The current time to the minute, for whatever is drawn. It changes with each minute and when the app comes back.
 * React Compiler keeps the result of a function that reads the clock by itself: hand it this time instead.
 */
export const useNow = (): Date => useSyncExternalStore(subscribe, readMinute, readMinute);
