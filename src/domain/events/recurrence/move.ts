import { isLastDayOfMonth } from 'date-fns';
import { formatDate } from '../../dates/format';
import { dateInZone } from '../../dates/timezones';
import { getAllowedRulesBySelectedDate } from './dates';
import { DaysOfWeekValues, type EventRecurrence, type RecurrenceOptions } from './schema';

/** A date in its own zone, as a recurrence holds it. */
export const writeRecurrenceDate = (date: Date) => formatDate(date, 'YYYY-MM-DD[T]HH:mm:ss[.000]Z');

export const selectOnly = (weekday: number) =>
  Object.fromEntries(DaysOfWeekValues.map((day, index) => [day, index === weekday]));

/** The same rhythm from another first event: weekdays and dates that follow the old start follow the new one. */
export function moveRecurrence(recurrence: EventRecurrence, startUtc: string, timezone?: string): EventRecurrence {
  const start = dateInZone(startUtc, timezone);
  const startDate = writeRecurrenceDate(start);
  if (startDate === recurrence.startDate) return recurrence;
  return { ...recurrence, startDate, options: moveOptions(recurrence, start) };
}

function moveOptions({ options, startDate }: EventRecurrence, start: Date): RecurrenceOptions {
  if (options.type === 'Daily') return options;
  if (options.type === 'Weekly') {
    const oldWeekday = new Date(startDate.slice(0, 10)).getUTCDay();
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
