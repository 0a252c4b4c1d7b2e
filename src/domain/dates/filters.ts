import { addDays, addHours, addMonths, endOfDay, startOfWeek } from 'date-fns';
import { isNowBetween } from './relativeDates';

export const fridayThisWeek = (): Date => addDays(startOfWeek(new Date()), 5);
export const sundayNextWeek = (): Date => addDays(startOfWeek(new Date()), 7);

const thisYear = () => new Date().getFullYear();
const NOVEMBER = 10;

/** The fourth Thursday of November. */
function getThanksgivingOf(year: number): Date {
  const firstWeekday = new Date(year, NOVEMBER, 1).getDay();
  return new Date(year, NOVEMBER, 22 + ((11 - firstWeekday) % 7));
}

export const getHalloween = (): Date => new Date(thisYear(), 9, 31);
export const getThanksgiving = (): Date => getThanksgivingOf(thisYear());
export const getThanksgivingNextYear = (): Date => getThanksgivingOf(thisYear() + 1);
export const getNewYears = (): Date => new Date(thisYear() + 1, 0, 1);

const isBetweenNovemberAnd = (lastDay: Date) => isNowBetween(new Date(thisYear(), NOVEMBER, 1), endOfDay(lastDay));

export const DATE_FILTER_PRESETS = ['tonight', 'this_weekend', 'this_month', 'thanksgiving', 'new_years'] as const;
export type DateFilterPreset = (typeof DATE_FILTER_PRESETS)[number];

export type DateRange = { from: Date; to: Date };
export type DateFilter = { type: 'preset'; preset: DateFilterPreset } | ({ type: 'custom' } & DateRange);

export const DEFAULT_DATE_FILTER: DateFilter = { type: 'preset', preset: 'this_month' };

type DateFilterPresetEntry = {
  label: string;
  from: () => Date;
  to: () => Date;
  isDateFilterEnabled: boolean | (() => boolean);
};

/** In the order in which screens list them. */
export const DateFilterMetadata: Record<DateFilterPreset, DateFilterPresetEntry> = {
  this_month: {
    label: 'This Month',
    from: () => new Date(),
    to: () => endOfDay(addMonths(new Date(), 1)),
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
    from: () => new Date(),
    to: () => addHours(endOfDay(new Date()), 3),
    isDateFilterEnabled: true,
  },
  thanksgiving: {
    label: 'Thanksgiving',
    from: () => addDays(getThanksgiving(), -2),
    to: getThanksgiving,
    isDateFilterEnabled: () => isBetweenNovemberAnd(getThanksgiving()),
  },
  new_years: {
    label: 'New Years',
    from: () => addDays(getNewYears(), -2),
    to: getNewYears,
    isDateFilterEnabled: () => isBetweenNovemberAnd(getNewYears()),
  },
};

export const getIsDateFilterEnabled = ({ isDateFilterEnabled }: DateFilterPresetEntry): boolean =>
  typeof isDateFilterEnabled === 'function' ? isDateFilterEnabled() : isDateFilterEnabled;

/** Nothing for a filter that isn't known. */
export function getDateRangeFromDateFilter(filter: DateFilter): DateRange | undefined {
  if (filter.type === 'custom') return { from: filter.from, to: filter.to };
  const entry = filter.type === 'preset' ? DateFilterMetadata[filter.preset] : undefined;
  return entry && { from: entry.from(), to: entry.to() };
}
