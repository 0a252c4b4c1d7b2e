import { addWeeks } from 'date-fns';
import { dequal } from 'dequal';
import { useState } from 'react';
import { dateInZone } from '@/domain/dates/timezones';
import {
  calculateNumberOfOccurences,
  getAllDatesForSeries,
  getAllowedRulesBySelectedDate,
} from '@/domain/events/recurrence/dates';
import { selectOnly, writeRecurrenceDate } from '@/domain/events/recurrence/move';
import type { DayOfWeek, EventRecurrence, RecurrenceOptions } from '@/domain/events/recurrence/schema';
import { getDateInfo, getOnOptions, type OnValue } from './onOptions';
import { parseRecurrence } from './parseRecurrence';

export type RecurrenceMode = 'create' | 'edit';
type RepeatType = RecurrenceOptions['type'];
type Weekdays = Record<string, boolean>;

interface Options {
  startUtc: string;
  /** The event's time zone: its weekday and its day of the month are the venue's. */
  timezone?: string;
  /** The stored recurrence, which is read once. */
  defaultRecurrenceSettings?: EventRecurrence | null;
  type: RecurrenceMode;
}

/** The form of a series' cadence and ending. */
export function useRecurrenceSettings(options: Options) {
  const { startUtc, timezone, defaultRecurrenceSettings: stored, type } = options;
  const start = dateInZone(startUtc, timezone);
  const startDate = writeRecurrenceDate(start);

  const [recurrenceRepeatType, setRecurrenceRepeatType] = useState<RepeatType>(stored?.options.type ?? 'Weekly');
  const [recurrenceRepeatAmount, setRecurrenceRepeatAmount] = useState(stored?.every ?? 1);
  const [chosenOn, onChangeOnValue] = useState(() => readOnValue(stored?.options, startDate));
  const weekdays = useWeekdays(start, stored?.options);
  const ending = useEnding(start, options);

  const allowedRules = getAllowedRulesBySelectedDate(startDate, recurrenceRepeatType);
  const onOptions = getOnOptions(start, recurrenceRepeatType, allowedRules);
  // Another start may not offer what was chosen for the one before.
  const isOffered = onOptions.some(({ value }) => value === chosenOn);
  const onValue: OnValue = isOffered ? chosenOn : typeof chosenOn === 'number' ? 0 : 'recursOnSelectedDate';

  const getCadence = (type: RepeatType): RecurrenceOptions => {
    if (type === 'Daily') return { type };
    if (type === 'Weekly') return { type, selectedDays: weekdays.daysOfWeek };
    if (typeof onValue !== 'number')
      return { type, options: { recurOnSelectedDate: true, lastDayOfMonth: onValue === 'lastDayOfMonth' } };
    const { dayOfWeek } = getDateInfo(start);
    return { type, options: { recurOnSelectedDate: false, dayOfWeek, rule: allowedRules[onValue] } };
  };
  const eventRecurrence: EventRecurrence = {
    startDate,
    ending: ending.hasEndDate
      ? { hasEndDate: true, endDate: writeRecurrenceDate(ending.endDate) }
      : { hasEndDate: false, nOccurrences: ending.nOccurrences },
    every: recurrenceRepeatAmount,
    options: getCadence(recurrenceRepeatType),
  };
  const eventRecurrenceParsed = parseRecurrence(eventRecurrence, (type === 'edit' && stored) || undefined);
  const errors = eventRecurrenceParsed.type === 'error' ? eventRecurrenceParsed : undefined;

  return {
    timezone,
    recurrenceRepeatType,
    setRecurrenceRepeatType,
    recurrenceRepeatAmount,
    setRecurrenceRepeatAmount,
    onOptions,
    onValue,
    onChangeOnValue,
    eventRecurrence,
    eventRecurrenceParsed,
    ...weekdays,
    ...ending,
    repeatCriteriaErrors: errors?.repeatCriteriaErrors,
    endCriteriaErrors: errors?.endCriteriaErrors,
  };
}

export type RecurrenceForm = ReturnType<typeof useRecurrenceSettings>;

function readOnValue(stored: RecurrenceOptions | undefined, startDate: string): OnValue {
  if (!stored || !('options' in stored)) return 'recursOnSelectedDate';
  const date = stored.options;
  if (date.recurOnSelectedDate) return date.lastDayOfMonth ? 'lastDayOfMonth' : 'recursOnSelectedDate';
  return Math.max(0, getAllowedRulesBySelectedDate(startDate, stored.type).indexOf(date.rule));
}

/** Weekdays follow the start for as long as nobody has ticked another one. */
function useWeekdays(start: Date, stored?: RecurrenceOptions) {
  const ofStart = selectOnly(start.getDay());
  const unlessOfStart = (days: Weekdays) =>
    Object.values(days).includes(true) && !dequal(days, ofStart) ? days : undefined;
  const [ticked, setTicked] = useState(() =>
    stored?.type === 'Weekly' ? unlessOfStart({ ...selectOnly(-1), ...stored.selectedDays }) : undefined,
  );
  const daysOfWeek = ticked ?? ofStart;
  const toggleDayOfWeek = (day: DayOfWeek) => setTicked(unlessOfStart({ ...daysOfWeek, [day]: !daysOfWeek[day] }));
  return { daysOfWeek, toggleDayOfWeek };
}

function useEnding(start: Date, { timezone, defaultRecurrenceSettings: stored, type }: Options) {
  const ending = stored?.ending;
  const [hasEndDate, setHasEndDate] = useState(ending?.hasEndDate ?? false);
  const [nOccurrences, setNOccurrences] = useState(ending && !ending.hasEndDate ? ending.nOccurrences : 5);
  const [lastDay, setEndDate] = useState(() => (ending?.hasEndDate ? new Date(ending.endDate) : addWeeks(start, 1)));

  /** A live series keeps its events: only the way in which its end is said changes. */
  const onChangeHasEndDate = (byDate: boolean) => {
    if (type === 'edit' && stored && byDate !== stored.ending.hasEndDate) {
      if (byDate) setEndDate(getAllDatesForSeries(stored, timezone).at(-1) ?? lastDay);
      else setNOccurrences(calculateNumberOfOccurences(stored));
    }
    setHasEndDate(byDate);
  };
  const endDate = dateInZone(lastDay, timezone);
  return { hasEndDate, onChangeHasEndDate, nOccurrences, setNOccurrences, endDate, setEndDate };
}
