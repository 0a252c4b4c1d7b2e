import { dateInZone, formatDate, MINUTE_MS } from '@/domain';

/** An instant as `toISOString` writes it, so that two of them compare as texts. */
export type Instant = string;

export const DAY_IN_MINUTES = 24 * 60;

export const now = (): Instant => new Date().toISOString();
export const minutesFromNow = (minutes: number): Instant => new Date(Date.now() + minutes * MINUTE_MS).toISOString();
export const secondsFromNow = (seconds: number): Instant => minutesFromNow(seconds / 60);
export const minutesAfter = (instant: Instant, minutes: number): Instant =>
  new Date(Date.parse(instant) + minutes * MINUTE_MS).toISOString();
export const secondsAfter = (instant: Instant, seconds: number): Instant => minutesAfter(instant, seconds / 60);
export const minutesBefore = (instant: Instant, minutes: number): Instant => minutesAfter(instant, -minutes);

/** A day as tickets show it: with its year only when that isn't the present one. */
export function dayOf(instant: Instant, timezone: string) {
  const date = dateInZone(instant, timezone);
  const isThisYear = date.getFullYear() === dateInZone(new Date(), timezone).getFullYear();
  return formatDate(date, isThisYear ? 'ddd, MMM D' : 'ddd, MMM D, YYYY');
}
