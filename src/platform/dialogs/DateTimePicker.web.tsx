import { type CSSProperties, useState } from 'react';
import { View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateInZone, instantAtWallClock } from '@/domain/dates/timezones';
import type { DateTimeDialog, DateTimePickerProps } from './dateTimePickerProps';

export const showDateTimeDialog: DateTimeDialog | undefined = undefined;

const MINUTES_A_DAY = 24 * 60;

/** The times of a day in steps, and the one that is set even if it lies between two. */
function timesOfDay(step: number, current: number) {
  const steps = Array.from({ length: MINUTES_A_DAY / step }, (_, index) => index * step);
  return [...new Set([...steps, current])].sort((a, b) => a - b);
}

const describeTime = (minutes: number) => formatDate(new Date(2000, 0, 1, 0, minutes), 'h:mm A');

/** The browser's own fields. They know no zone, so they hold the zone's wall clock. */
export function DateTimePicker({
  value,
  mode,
  timeZoneName,
  minimumDate,
  maximumDate,
  minuteInterval = 1,
  onChange,
  fieldStyle,
}: DateTimePickerProps) {
  const dayOf = (date: Date) => formatDate(dateInZone(date, timeZoneName), 'YYYY-MM-DD');
  const [first] = useState(() => {
    const clock = dateInZone(value, timeZoneName);
    return { day: dayOf(value), minutes: clock.getHours() * 60 + clock.getMinutes() };
  });
  const [shown, setShown] = useState(first);

  const show = (next: typeof first) => {
    setShown(next);
    const [year, month, day] = next.day.split('-').map(Number);
    // A year that is being typed passes through 2, 20 and 202.
    const isWhole = year >= 1000 && year <= 9999;
    const clock = [year, month - 1, day, Math.floor(next.minutes / 60), next.minutes % 60] as const;
    onChange(isWhole ? instantAtWallClock([...clock], timeZoneName) : undefined);
  };

  const field: CSSProperties = { ...(fieldStyle as CSSProperties), colorScheme: 'dark', border: 0, flex: '1 1 auto' };
  return (
    <View className="flex-row flex-wrap gap-2">
      {mode !== 'time' && (
        <input
          type="date"
          aria-label="Date"
          // A browser empties the field when a half-typed day is written back into it.
          defaultValue={first.day}
          min={minimumDate && dayOf(minimumDate)}
          max={maximumDate && dayOf(maximumDate)}
          onChange={({ target }) => show({ ...shown, day: target.value })}
          style={field}
        />
      )}
      {mode !== 'date' && (
        <select
          aria-label="Time"
          value={shown.minutes}
          onChange={({ target }) => show({ ...shown, minutes: Number(target.value) })}
          style={field}
        >
          {timesOfDay(minuteInterval, first.minutes).map((minutes) => (
            <option key={minutes} value={minutes}>
              {describeTime(minutes)}
            </option>
          ))}
        </select>
      )}
    </View>
  );
}
