import { differenceInHours } from 'date-fns';
import { forceNonBreakingSpace } from '../text';
import { formatDate } from './format';
import { dateInZone, getTimezoneDifferenceFromLocal } from './timezones';

export const HOURS_OF_A_LONG_EVENT = 12;

/** An event's date and time in one line, read in the event's own zone. */
export function getEventPageDateDisplay(
  start: Date | string,
  end: Date | string,
  timezone: string,
  now: Date,
  showEnd: boolean,
  includeTime = true,
): string {
  const startDate = dateInZone(start, timezone);
  const endDate = dateInZone(end, timezone);
  const isLong = differenceInHours(endDate, startDate) >= HOURS_OF_A_LONG_EVENT;

  const parts = [formatDay(startDate, now, includeTime)];
  if (showEnd) parts.push(isLong ? formatDay(endDate, now, includeTime) : formatDate(endDate, 'h:mm A'));
  // The line may wrap only around the dash and before the zone: all other blanks become non-breaking ones.
  const line = parts.map(forceNonBreakingSpace).join(' - ');
  return getTimezoneDifferenceFromLocal(startDate, now).isDifferentTimezone
    ? line + formatDate(startDate, ' (z)')
    : line;
}

function formatDay(date: Date, now: Date, includeTime: boolean): string {
  const year = date.getFullYear() === now.getFullYear() ? '' : ', YYYY';
  return formatDate(date, `ddd, MMM D${year}${includeTime ? ' [at] h:mm A' : ''}`);
}
