/** An instant as `toISOString` writes it, so that two of them compare as texts. */
export type Instant = string;

const MINUTE = 60_000;

export const now = (): Instant => new Date().toISOString();
export const minutesFromNow = (minutes: number): Instant => new Date(Date.now() + minutes * MINUTE).toISOString();
export const secondsFromNow = (seconds: number): Instant => minutesFromNow(seconds / 60);
export const minutesAfter = (instant: Instant, minutes: number): Instant =>
  new Date(Date.parse(instant) + minutes * MINUTE).toISOString();
export const secondsAfter = (instant: Instant, seconds: number): Instant => minutesAfter(instant, seconds / 60);
export const minutesBefore = (instant: Instant, minutes: number): Instant => minutesAfter(instant, -minutes);
