import { eachDayOfInterval, endOfDay, isAfter, isSameDay, parseISO } from 'date-fns';
import type { TextStyle, ViewStyle } from 'react-native';
import type { DateRange } from '@/domain/dates/filters';
import { formatDate } from '@/domain/dates/format';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

export const CALENDAR_DAY_FORMAT = 'YYYY-MM-DD';
export const DAY_CELL = { width: 40, height: 44 };

export const toDayString = (date: Date) => formatDate(date, CALENDAR_DAY_FORMAT);

/** A later day stretches a single day into a range; every other tap chooses its day alone. */
export function rangeAfterTap(dayString: string, range?: DateRange): DateRange {
  // `new Date` would read the day as UTC, which in America is the day before.
  const day = parseISO(dayString);
  const stretches = range && isSameDay(range.from, range.to) && isAfter(day, range.from);
  return { from: stretches ? range.from : day, to: endOfDay(day) };
}

type Marking = { selected?: boolean; customStyles: { container: ViewStyle; text: TextStyle } };

const cell = { width: '100%', height: DAY_CELL.height, paddingVertical: 4 } as const;

const getDefaultRangeMarking = (color: string): Marking => ({
  customStyles: {
    container: { ...cell, borderRadius: 0, backgroundColor: toRGBA(color, 0.05) },
    text: { color: Colors.white, fontWeight: '400' },
  },
});

const getEndMarking = (isSingleDay: boolean): Marking => ({
  selected: true,
  customStyles: {
    container: {
      ...cell,
      ...(isSingleDay ? { width: DAY_CELL.width, borderRadius: 12 } : { borderRadius: 9 }),
      backgroundColor: Colors.white,
    },
    text: { color: Colors.black, fontWeight: '500' },
  },
});

export function getDateMarkings({ from, to }: DateRange, color: string): Record<string, Marking> {
  const middle = getDefaultRangeMarking(color);
  const end = getEndMarking(isSameDay(from, to));
  const days = eachDayOfInterval({ start: from, end: to }).map((day) => [toDayString(day), middle]);
  return { ...Object.fromEntries(days), [toDayString(from)]: end, [toDayString(to)]: end };
}
