import {
  addDays,
  addYears,
  differenceInCalendarDays,
  endOfDay,
  isAfter,
  isBefore,
  isToday,
  startOfDay,
} from 'date-fns';
import { forceNonBreakingSpace } from '../text';
import { formatDate, TIME_12H_FORMAT } from './format';
import { dateInZone, getTimezoneAbbreviation, getTimezoneDifferenceFromLocal } from './timezones';

/** Whole calendar days from today, as the date's own zone counts them. */
export const getDaysAhead = (date: Date) => differenceInCalendarDays(date, new Date());

const isWithinComingWeek = (daysAhead: number) => daysAhead > 1 && daysAhead < 7;

/** A night lasts from 7 PM until 3 AM of the next day. */
const isTonight = (date: Date, daysAhead: number) =>
  (daysAhead === 0 && date.getHours() >= 19) || (daysAhead === 1 && date.getHours() < 3);

/** A day within a sentence: tonight, tomorrow, this Saturday, on Jul. 4th. */
export function getThisDayOfWeekOrDate(date: Date, withPrefix = true): string {
  const daysAhead = getDaysAhead(date);
  if (isTonight(date, daysAhead)) return 'tonight';
  if (daysAhead === 0) return 'today';
  if (daysAhead === 1) return 'tomorrow';
  if (isWithinComingWeek(daysAhead)) return formatDate(date, withPrefix ? '[this] dddd' : 'dddd');
  const year = isAfter(date, addYears(new Date(), 1)) ? ', YYYY' : '';
  return formatDate(date, `${withPrefix ? '[on] ' : ''}MMM. Do${year}`);
}

/** A short day and time, such as Tonight – 9PM. It ends in a blank when the time is left out. */
export function getAbbreviatedDateTimeString(
  date: Date,
  { displayTime, ordinalDays }: { displayTime?: boolean; ordinalDays?: boolean } = { displayTime: true },
): string {
  const time = displayTime ? formatDate(date, date.getMinutes() ? '– h:mmA' : '– hA') : '';
  const text = forceNonBreakingSpace(`${getShortDay(date, ordinalDays ? 'MMM Do' : 'MMM DD')} ${time}`);
  return getTimezoneDifferenceFromLocal(date).isDifferentTimezone ? text + formatDate(date, ' (z)') : text;
}

function getShortDay(date: Date, otherwise: string): string {
  const daysAhead = getDaysAhead(date);
  if (isTonight(date, daysAhead)) return 'Tonight';
  if (daysAhead === 0) return 'Today';
  if (daysAhead === 1) return 'Tmrw';
  return formatDate(date, isWithinComingWeek(daysAhead) ? 'ddd' : otherwise);
}

export function formatEventPlaylistDate(instant: Date, timezone: string) {
  const date = dateInZone(instant, timezone);
  const daysAhead = getDaysAhead(date);
  const hasOtherOffset = date.getTimezoneOffset() !== dateInZone(new Date(), timezone).getTimezoneOffset();
  return {
    day: { 0: 'Today', 1: 'Tmrw' }[daysAhead] ?? formatDate(date, isWithinComingWeek(daysAhead) ? 'ddd' : 'MMM D'),
    time: formatDate(date, TIME_12H_FORMAT),
    timezoneAbbr: hasOtherOffset ? getTimezoneAbbreviation(date) : undefined,
  };
}

export function getPastTimeAbbreviation(date: Date) {
  const daysAhead = getDaysAhead(date);
  if (daysAhead === 0) return 'Today';
  if (daysAhead === -1) return 'Yesterday';
  if (isAfter(date, addDays(new Date(), -7))) return 'Last 7 Days';
  if (isAfter(date, addDays(new Date(), -30))) return 'Last 30 Days';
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

export const compareDate = (date: Date) => ({
  isAfterAWeekAway: isAfter(startOfDay(date), addDays(new Date(), 7)),
  isBeforeToday: isBefore(endOfDay(date), new Date()),
  isToday: isToday(date),
});

export const isNowBetween = (start: Date | string, end: Date | string): boolean =>
  isAfter(new Date(), start) && isBefore(new Date(), end);
