import { z } from 'zod';

export const DaysOfWeekValues = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const;
export const DayOfWeek = z.enum(DaysOfWeekValues);
export type DayOfWeek = z.output<typeof DayOfWeek>;

/** Which of a month's Fridays, for example, is meant. */
export const NthWeekRulesValues = ['First', 'Second', 'Third', 'Third to Last', 'Second to Last', 'Last'] as const;
export const NthWeekRules = z.enum(NthWeekRulesValues);
export type NthWeekRules = z.output<typeof NthWeekRules>;

export const MonthValues = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;
export const Months = z.enum(MonthValues);

/** The event's local time with its offset. */
export const RecurrenceDateFormat = z.iso.datetime({ offset: true });

export const EndDateRecurringEventSettings = z.object({
  hasEndDate: z.literal(true),
  endDate: RecurrenceDateFormat,
});
export const NumberOfRecurringEventSettings = z.object({
  hasEndDate: z.literal(false),
  nOccurrences: z.number().min(2, 'There must be at least two events.'),
});
export const RecurringEventTerminationSettings = z.discriminatedUnion('hasEndDate', [
  EndDateRecurringEventSettings,
  NumberOfRecurringEventSettings,
]);

export const DayOfMonth = z.object({
  recurOnSelectedDate: z.literal(true),
  lastDayOfMonth: z.boolean().optional(),
});
export const NthDayOfWeek = z.object({
  recurOnSelectedDate: z.literal(false),
  dayOfWeek: DayOfWeek,
  rule: NthWeekRules,
});
export const RecurrenceDate = z.discriminatedUnion('recurOnSelectedDate', [DayOfMonth, NthDayOfWeek]);
export type RecurrenceDate = z.output<typeof RecurrenceDate>;

const selectedDays = z.partialRecord(DayOfWeek, z.boolean());

export const DailyRecurrence = z.object({ type: z.literal('Daily') });
export const WeeklyRecurrence = z.object({
  type: z.literal('Weekly'),
  selectedDays: z.union([
    selectedDays,
    z.map(DayOfWeek, z.boolean()).transform((days): z.output<typeof selectedDays> => Object.fromEntries(days)),
  ]),
});
export const AnnualRecurrence = z.object({ type: z.literal('Annual'), options: RecurrenceDate });
export const MonthlyRecurrence = z.object({ type: z.literal('Monthly'), options: RecurrenceDate });
export const RecurrenceOptions = z.discriminatedUnion('type', [
  DailyRecurrence,
  WeeklyRecurrence,
  AnnualRecurrence,
  MonthlyRecurrence,
]);
export type RecurrenceOptions = z.output<typeof RecurrenceOptions>;

export const BaseRecurringSettings = z.object({
  startDate: RecurrenceDateFormat,
  ending: RecurringEventTerminationSettings,
  every: z.number().optional(),
});

/** The rule by which an event repeats. */
export const EventRecurrence = BaseRecurringSettings.extend({ options: RecurrenceOptions });
export type EventRecurrence = z.output<typeof EventRecurrence>;
