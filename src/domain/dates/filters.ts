import { addDays, addHours, addMonths, endOfDay, startOfWeek } from 'date-fns';
import { isNowBetween } from './relativeDates';

export const fridayThisWeek = (now: Date): Date => addDays(startOfWeek(now), 5);
export const sundayNextWeek = (now: Date): Date => addDays(startOfWeek(now), 7);

const NOVEMBER = 10;

/** The fourth Thursday of November. */
function getThanksgivingOf(year: number): Date {
  const firstWeekday = new Date(year, NOVEMBER, 1).getDay();
  return new Date(year, NOVEMBER, 22 + ((11 - firstWeekday) % 7));
}

export const getHalloween = (now: Date): Date => new Date(now.getFullYear(), 9, 31);
export const getThanksgiving = (now: Date): Date => getThanksgivingOf(now.getFullYear());
export const getThanksgivingNextYear = (now: Date): Date => getThanksgivingOf(now.getFullYear() + 1);
export const getNewYears = (now: Date): Date => new Date(now.getFullYear() + 1, 0, 1);

const isBetweenNovemberAnd = (lastDay: Date, now: Date) =>
  isNowBetween(now, new Date(now.getFullYear(), NOVEMBER, 1), endOfDay(lastDay));

export const DATE_FILTER_PRESETS = ['tonight', 'this_weekend', 'this_month', 'thanksgiving', 'new_years'] as const;
export type DateFilterPreset = (typeof DATE_FILTER_PRESETS)[number];

export type DateRange = { from: Date; to: Date };
export type DateFilter = { type: 'preset'; preset: DateFilterPreset } | ({ type: 'custom' } & DateRange);

export const DEFAULT_DATE_FILTER: DateFilter = { type: 'preset', preset: 'this_month' };

type DateFilterPresetEntry = {
  label: string;
  from: (now: Date) => Date;
  to: (now: Date) => Date;
  isDateFilterEnabled: boolean | ((now: Date) => boolean);
};

/** Screens list the presets in this order. */
export const DateFilterMetadata: Record<DateFilterPreset, DateFilterPresetEntry> = {
  this_month: {
    label: 'This Month',
    from: (now) => now,
    to: (now) => endOfDay(addMonths(now, 1)),
    isDateFilterEnabled: true,
  },
  this_weekend: {
    label: 'This Weekend',
    from: fridayThisWeek,
    to: sundayNextWeek,
    isDateFilterEnabled: true,
  },
  tonight: {
    label: 'Tonight',
    from: (now) => now,
    to: (now) => addHours(endOfDay(now), 3),
    isDateFilterEnabled: true,
  },
  thanksgiving: {
    label: 'Thanksgiving',
    from: (now) => addDays(getThanksgiving(now), -2),
    to: getThanksgiving,
    isDateFilterEnabled: (now) => isBetweenNovemberAnd(getThanksgiving(now), now),
  },
  new_years: {
    label: 'New Years',
    from: (now) => addDays(getNewYears(now), -2),
    to: getNewYears,
    isDateFilterEnabled: (now) => isBetweenNovemberAnd(getNewYears(now), now),
  },
};

export const getIsDateFilterEnabled = ({ isDateFilterEnabled }: DateFilterPresetEntry, now: Date): boolean =>
  typeof isDateFilterEnabled === 'function' ? isDateFilterEnabled(now) : isDateFilterEnabled;

/** The presets that fit the season. */
export const getEnabledPresets = (now: Date) =>
  (Object.keys(DateFilterMetadata) as DateFilterPreset[]).filter((preset) =>
    getIsDateFilterEnabled(DateFilterMetadata[preset], now),
  );

/** The dates that a filter means; undefined for a filter that isn't known. */
export function getDateRangeFromDateFilter(filter: DateFilter, now: Date): DateRange | undefined {
  if (filter.type === 'custom') return { from: filter.from, to: filter.to };
  const entry = filter.type === 'preset' ? DateFilterMetadata[filter.preset] : undefined;
  return entry && { from: entry.from(now), to: entry.to(now) };
}
