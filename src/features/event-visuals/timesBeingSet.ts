import { useEffect } from 'react';
import { createStore } from '@/domain/store';

/** How many sheets are open in which somebody sets a time of the event. */
const sheets = createStore(0);

/** For such a sheet. Its times are meant for the date and the zone that it was opened with, so the event moves after it. */
export const useSetsTimes = () =>
  useEffect(() => {
    sheets.set(sheets.get() + 1);
    return () => sheets.set(sheets.get() - 1);
  }, []);

/** Calls back at once, or as soon as no such sheet is open any more. The result calls it off. */
export function whenTimesAreSet(callback: () => void) {
  const look = () => {
    if (sheets.get()) return;
    stop();
    callback();
  };
  const stop = sheets.subscribe(look);
  look();
  return stop;
}
