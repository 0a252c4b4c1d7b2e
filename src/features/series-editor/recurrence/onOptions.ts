import { isLastDayOfMonth } from 'date-fns';
import {
  DaysOfWeekValues,
  MonthValues,
  type NthWeekRules,
  type RecurrenceOptions,
} from '@/domain/events/recurrence/schema';

/** On which day of its month an event repeats. A number is a place in the list of allowed rules. */
export type OnValue = 'recursOnSelectedDate' | 'lastDayOfMonth' | number;

export const getDateInfo = (date: Date) => ({
  dayOfWeek: DaysOfWeekValues[date.getDay()],
  dayOfMonth: date.getDate(),
  month: MonthValues[date.getMonth()],
  year: date.getFullYear(),
});

export const ordinalNumber = (number: number) =>
  `${number}${(number < 4 || number > 20) && number % 10 < 4 ? ['th', 'st', 'nd', 'rd'][number % 10] : 'th'}`;

export function getOnOptions(start: Date, type: RecurrenceOptions['type'], allowedRules: NthWeekRules[]) {
  const { dayOfWeek, dayOfMonth, month } = getDateInfo(start);
  const ofMonth = type === 'Annual' ? ` of ${month}` : '';
  const options: { label: string; value: OnValue }[] = [
    { label: `the ${ordinalNumber(dayOfMonth)} day${ofMonth}`, value: 'recursOnSelectedDate' },
    ...allowedRules.map((rule, value) => ({ label: `the ${rule.toLowerCase()} ${dayOfWeek}${ofMonth}`, value })),
  ];
  if (isLastDayOfMonth(start))
    options.push({ label: `the last day of ${type === 'Annual' ? month : 'the month'}`, value: 'lastDayOfMonth' });
  return options;
}
