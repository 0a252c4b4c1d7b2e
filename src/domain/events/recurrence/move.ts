import { isLastDayOfMonth } from 'date-fns';
import { formatDate } from '../../dates/format';
import { dateInZone } from '../../dates/timezones';
import { getAllowedRulesBySelectedDate } from './dates';
import { DaysOfWeekValues, type EventRecurrence, type RecurrenceOptions } from './schema';

/** A date in its own zone, as a recurrence holds it. */
export const writeRecurrenceDate = (date: Date) => formatDate(date, 'YYYY-MM-DD[T]HH:mm:ss[.000]Z');

const selectDays = (isSelected: (weekday: number) => boolean) =>
  Object.fromEntries(DaysOfWeekValues.map((day, index) => [day, isSelected(index)]));
export const selectOnly = (weekday: number) => selectDays((index) => index === weekday);

const weekdayOf = (date: string) => new Date(date.slice(0, 10)).getUTCDay();

/** The same rhythm from another first event: weekdays and dates that follow the old start follow the new one. */
export function moveRecurrence(recurrence: EventRecurrence, startUtc: string, timezone?: string): EventRecurrence {
  const start = dateInZone(startUtc, timezone);
  const startDate = writeRecurrenceDate(start);
  if (startDate === recurrence.startDate) return recurrence;
  return { ...recurrence, startDate, options: moveOptions(recurrence, start) };
}

/** The rule of a series whose events have all moved. Its other weekdays and its last day go along with the first event. */
export function moveWholeRecurrence(
  recurrence: EventRecurrence,
  { startUtc, timezone }: { startUtc: string; timezone: string },
  lastStartUtc: string,
): EventRecurrence {
  const { startDate, ending, options } = recurrence;
  const moved = moveRecurrence(recurrence, startUtc, timezone);
  const days = weekdayOf(moved.startDate) - weekdayOf(startDate) + 7;
  const isSelected = (index: number) =>
    options.type === 'Weekly' && !!options.selectedDays[DaysOfWeekValues[(index + 14 - days) % 7]];
  return {
    ...moved,
    ...(ending.hasEndDate && {
      ending: { hasEndDate: true, endDate: writeRecurrenceDate(dateInZone(lastStartUtc, timezone)) },
    }),
    ...(options.type === 'Weekly' && {
      options: { ...options, selectedDays: selectDays(isSelected) },
    }),
  };
}

function moveOptions({ options, startDate }: EventRecurrence, start: Date): RecurrenceOptions {
  if (options.type === 'Daily') return options;
  if (options.type === 'Weekly') {
    const oldWeekday = weekdayOf(startDate);
    const followsStart = DaysOfWeekValues.every((day, index) => !!options.selectedDays[day] === (index === oldWeekday));
    return followsStart ? { ...options, selectedDays: selectOnly(start.getDay()) } : options;
  }
  const date = options.options;
  if (date.recurOnSelectedDate)
    return { ...options, options: { ...date, lastDayOfMonth: !!date.lastDayOfMonth && isLastDayOfMonth(start) } };
  const allowed = getAllowedRulesBySelectedDate(writeRecurrenceDate(start), options.type);
  const rule = allowed.includes(date.rule) ? date.rule : allowed[0];
  return { ...options, options: { ...date, dayOfWeek: DaysOfWeekValues[start.getDay()], rule } };
}
