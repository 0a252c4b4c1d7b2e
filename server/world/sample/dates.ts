import { TZDate } from '@date-fns/tz';
import { addDays, addHours, nextDay } from 'date-fns';
import type { Instant } from '../instants';

export const NEW_YORK = 'America/New_York';
export const LOS_ANGELES = 'America/Los_Angeles';

type Weekday = 0 | 1 | 2 | 3 | 4 | 5 | 6;
export const SUNDAY: Weekday = 0;
export const MONDAY: Weekday = 1;
export const TUESDAY: Weekday = 2;
export const THURSDAY: Weekday = 4;
export const FRIDAY: Weekday = 5;
export const SATURDAY: Weekday = 6;

const today = (zone: string) => new TZDate(Date.now(), zone);

/** The clock shows `hour` in this zone, on the day that lies `days` from today. */
export function inDays(days: number, hour: number, zone = NEW_YORK): TZDate {
  const day = addDays(today(zone), days);
  return new TZDate(day.getFullYear(), day.getMonth(), day.getDate(), hour, 0, 0, zone);
}

/** The next such weekday that doesn't begin within a day, and `weeks` later. */
export function onNext(weekday: Weekday, hour: number, { weeks = 0, zone = NEW_YORK } = {}): TZDate {
  const day = addDays(nextDay(addDays(today(zone), 1), weekday), weeks * 7);
  return new TZDate(day.getFullYear(), day.getMonth(), day.getDate(), hour, 0, 0, zone);
}

export const onDate = (year: number, month: number, day: number, hour: number, zone = NEW_YORK) =>
  new TZDate(year, month - 1, day, hour, 0, 0, zone);

export const thisYear = (zone = NEW_YORK) => today(zone).getFullYear();

export const instant = (date: Date): Instant => new Date(date.getTime()).toISOString();

export const lasting = (start: Date, hours: number) => ({
  startUtc: instant(start),
  endUtc: instant(addHours(start, hours)),
});
