import type { CSSProperties } from 'react';
import { View } from 'react-native';
import type { DateFieldProps } from './dateFieldProps';

const two = (part: number) => String(part).padStart(2, '0');
const toDay = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

/** The browser's own field. It reports half-typed years, so only days that are allowed count. */
export function DateField({ value, minimumDate, onChange, label, style, textStyle }: DateFieldProps) {
  const earliest = minimumDate && toDay(minimumDate);

  const take = (day: string) => {
    if (!day || (earliest && day < earliest)) return;
    const [year, month, dayOfMonth] = day.split('-').map(Number);
    const date = new Date(value);
    date.setFullYear(year, month - 1, dayOfMonth);
    onChange(date);
  };
  return (
    <View style={style}>
      <input
        type="date"
        aria-label={label}
        defaultValue={toDay(value)}
        min={earliest}
        onChange={({ target }) => take(target.value)}
        style={{ ...(textStyle as CSSProperties), colorScheme: 'dark', background: 'none', border: 0 }}
      />
    </View>
  );
}
