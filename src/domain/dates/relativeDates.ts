import {
  addDays,
  addYears,
  differenceInCalendarDays,
  endOfDay,
  isAfter,
  isBefore,
  isSameDay,
  startOfDay,
} from 'date-fns';
import { forceNonBreakingSpace } from '../text';
import { formatDate, TIME_12H_FORMAT } from './format';
import { dateInZone, getTimezoneAbbreviation, getTimezoneDifferenceFromLocal } from './timezones';

/** Whole calendar days from today, as the date's own zone counts them. */
export const getDaysAhead = (date: Date, now: Date) => differenceInCalendarDays(date, now);

const isWithinComingWeek = (daysAhead: number) => daysAhead > 1 && daysAhead < 7;

/** A night lasts from 7 PM until 3 AM of the next day. */
const isTonight = (date: Date, daysAhead: number) =>
  (daysAhead === 0 && date.getHours() >= 19) || (daysAhead === 1 && date.getHours() < 3);

/** A day within a sentence: tonight, tomorrow, this Saturday, on Jul. 4th. */
export function getThisDayOfWeekOrDate(date: Date, now: Date, withPrefix = true): string {
  const daysAhead = getDaysAhead(date, now);
  if (isTonight(date, daysAhead)) return 'tonight';
  if (daysAhead === 0) return 'today';
  if (daysAhead === 1) return 'tomorrow';
  if (isWithinComingWeek(daysAhead)) return formatDate(date, withPrefix ? '[this] dddd' : 'dddd');
  const year = isAfter(date, addYears(now, 1)) ? ', YYYY' : '';
  return formatDate(date, `${withPrefix ? '[on] ' : ''}MMM. Do${year}`);
}

/** A short day and time, such as Tonight – 9PM. It ends in a blank when the time is left out. */
export function getAbbreviatedDateTimeString(
  date: Date,
  now: Date,
  { displayTime, ordinalDays }: { displayTime?: boolean; ordinalDays?: boolean } = { displayTime: true },
): string {
  const time = displayTime ? formatDate(date, date.getMinutes() ? '– h:mmA' : '– hA') : '';
  const text = forceNonBreakingSpace(`${getShortDay(date, now, ordinalDays ? 'MMM Do' : 'MMM DD')} ${time}`);
  return getTimezoneDifferenceFromLocal(date, now).isDifferentTimezone ? text + formatDate(date, ' (z)') : text;
}

function getShortDay(date: Date, now: Date, otherwise: string): string {
  const daysAhead = getDaysAhead(date, now);
  if (isTonight(date, daysAhead)) return 'Tonight';
  if (daysAhead === 0) return 'Today';
  if (daysAhead === 1) return 'Tmrw';
  return formatDate(date, isWithinComingWeek(daysAhead) ? 'ddd' : otherwise);
}

export function formatEventPlaylistDate(instant: Date, timezone: string, now: Date) {
  const date = dateInZone(instant, timezone);
  const daysAhead = getDaysAhead(date, now);
  const hasOtherOffset = date.getTimezoneOffset() !== dateInZone(now, timezone).getTimezoneOffset();
  return {
    day: { 0: 'Today', 1: 'Tmrw' }[daysAhead] ?? formatDate(date, isWithinComingWeek(daysAhead) ? 'ddd' : 'MMM D'),
    time: formatDate(date, TIME_12H_FORMAT),
    timezoneAbbr: hasOtherOffset ? getTimezoneAbbreviation(date) : undefined,
  };
}

export function getPastTimeAbbreviation(date: Date, now: Date) {
  const daysAhead = getDaysAhead(date, now);
  if (daysAhead === 0) return 'Today';
  if (daysAhead === -1) return 'Yesterday';
  if (isAfter(date, addDays(now, -7))) return 'Last 7 Days';
  if (isAfter(date, addDays(now, -30))) return 'Last 30 Days';
  return 'Older';
}

export const getAbsoluteTimeString = (date: Date, options?: { use24h?: boolean }): string =>
  formatDate(date, options?.use24h ? 'HH:mm' : TIME_12H_FORMAT);

export const getAbbreviatedDateObject = (date: Date) => ({
  abbreviatedMonth: formatDate(date, 'MMM'),
  abbreviatedDay: formatDate(date, 'DD'),
  dayOfWeek: formatDate(date, 'ddd'),
  abbreviatedYear: formatDate(date, 'YY'),
});

export const compareDate = (date: Date, now: Date) => ({
  isAfterAWeekAway: isAfter(startOfDay(date), addDays(now, 7)),
  isBeforeToday: isBefore(endOfDay(date), now),
  isToday: isSameDay(date, now),
});

export const isNowBetween = (now: Date, start: Date | string, end: Date | string): boolean =>
  isAfter(now, start) && isBefore(now, end);
