import { toDate } from 'date-fns';
import { RRule, Weekday } from 'rrule';
import { formatDate } from '../../dates/format';
import { dateInZone, getDeviceTimezone } from '../../dates/timezones';
import {
  type DayOfWeek,
  DaysOfWeekValues,
  type EventRecurrence,
  type NthWeekRules,
  NthWeekRulesValues,
  type RecurrenceOptions,
} from './schema';

export const MAX_EVENTS_IN_SERIES = 365;
export const MAX_SERIES_INTERVAL = 99;

const FREQUENCIES = {
  Daily: RRule.DAILY,
  Weekly: RRule.WEEKLY,
  Monthly: RRule.MONTHLY,
  Annual: RRule.YEARLY,
};

const WEEK_OF_MONTH: Record<NthWeekRules, number> = {
  First: 1,
  Second: 2,
  Third: 3,
  'Third to Last': -3,
  'Second to Last': -2,
  Last: -1,
};

// The `rrule` library counts weekdays from Monday.
const toWeekday = (day: DayOfWeek, weekOfMonth?: number) =>
  new Weekday((DaysOfWeekValues.indexOf(day) + 6) % 7, weekOfMonth);

/** The days of a week, month or year on which events fall, as `rrule` wants them named. */
function getDays(options: RecurrenceOptions, month: number) {
  if (options.type === 'Daily') return {};
  if (options.type === 'Weekly') {
    const days = DaysOfWeekValues.filter((day) => options.selectedDays[day]);
    return days.length ? { byweekday: days.map((day) => toWeekday(day)) } : {};
  }
  const bymonth = options.type === 'Annual' ? month : null;
  const { options: date } = options;
  if (date.recurOnSelectedDate) return date.lastDayOfMonth ? { bymonth, bymonthday: -1 } : {};
  // While no rule fits the start, the editor builds values without one, and asks about those too.
  return date.rule ? { bymonth, byweekday: toWeekday(date.dayOfWeek, WEEK_OF_MONTH[date.rule]) } : {};
}

/** The days after the first on which a series has events, with its start in its zone. */
function getLaterDays({ startDate, ending, every, options }: EventRecurrence, timezone?: string) {
  const zone = timezone ?? guessTimezone(startDate);
  const start = dateInZone(startDate, zone);
  const firstDay = toDay(start);
  // A series that is too long gets one event more than is allowed, by which callers can tell.
  const maxEvents = Math.min(
    ending.hasEndDate ? Number.POSITIVE_INFINITY : ending.nOccurrences,
    MAX_EVENTS_IN_SERIES + 1,
  );

  const rule = new RRule({
    freq: FREQUENCIES[options.type],
    interval: Math.min(Math.max(1, Math.trunc(every ?? 1) || 1), MAX_SERIES_INTERVAL),
    wkst: RRule.SU,
    dtstart: firstDay,
    until: ending.hasEndDate ? getLastDay(ending.endDate, start, zone) : null,
    ...getDays(options, start.getMonth() + 1),
  });
  const days: Date[] = [];
  rule.all((day) => {
    if (days.length + 1 >= maxEvents) return false;
    if (+day > +firstDay) days.push(day);
    return true;
  });
  return { start, days };
}

/**
 * The starts of all events of a series, in order, each at the same time of day. The first event takes place at the
 * start date even where the rule names other days.
 */
export function getAllDatesForSeries(recurrence: EventRecurrence, timezone?: string): Date[] {
  const { start, days } = getLaterDays(recurrence, timezone);
  return [start, ...days.map((day) => atDay(start, day))].map((date) => new Date(+date));
}

/** Counts days alone: forms ask at every key, and making a year of dates in another zone takes half a second. */
export const calculateNumberOfOccurences = (recurrence: EventRecurrence): number =>
  getLaterDays(recurrence).days.length + 1;

// `rrule` gets whole days, as midnights in UTC, so that clock changes can't move an event.
const toDay = (date: Date) => new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));

// In one step: on the way there, a day without this hour would change it.
const atDay = (start: Date, day: Date) =>
  toDate(start).setFullYear(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());

/** A last day at the start's own hour comes from an event and is read in its zone; others stand as they were picked. */
function getLastDay(endDate: string, start: Date, timezone: string): Date {
  const end = dateInZone(endDate, timezone);
  const isFromEvent = formatDate(end, 'HH:mm') === formatDate(start, 'HH:mm');
  return isFromEvent ? toDay(end) : new Date(endDate.slice(0, 10));
}

/** The device's zone where it agrees with the offset of the text, else that offset. */
function guessTimezone(startDate: string): string {
  const offset = /[+-]\d\d:\d\d$/.exec(startDate)?.[0] ?? '+00:00';
  const deviceTimezone = getDeviceTimezone();
  return formatDate(dateInZone(startDate, deviceTimezone), 'Z') === offset ? deviceTimezone : offset;
}

/** The weeks of its month by which the start's weekday can be named: the third Friday may also be the last but one. */
export function getAllowedRulesBySelectedDate(startDate: string, type: RecurrenceOptions['type']): NthWeekRules[] {
  if (type === 'Daily' || type === 'Weekly') return [];
  const day = new Date(startDate.slice(0, 10));
  const dayOfMonth = day.getUTCDate();
  const daysInMonth = new Date(Date.UTC(day.getUTCFullYear(), day.getUTCMonth() + 1, 0)).getUTCDate();
  const weeks = [Math.ceil(dayOfMonth / 7), -Math.ceil((daysInMonth - dayOfMonth + 1) / 7)];
  return NthWeekRulesValues.filter((rule) => weeks.includes(WEEK_OF_MONTH[rule]));
}
