import { addMonths, isSameDay } from 'date-fns';
import { ChevronLeft, ChevronRight } from 'lucide-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { DateRange } from '@/domain/dates/filters';
import { formatDate } from '@/domain/dates/format';
import { useNow } from '@/platform/device/useNow';
import { onLeaving } from '@/platform/input/onLeaving';
import { loadedWhenShown } from '@/ui/foundation/loading/loadedWhenShown';
import { mayPressAgain } from '@/ui/foundation/press/countsAsPress';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize } from '@/ui/foundation/tokens/measures';
import { DAY_CELL, getDateMarkings, rangeAfterTap, toDayString } from './dayRanges';

// react-native-calendars is large, and few people pick their own days.
const MonthGrid = loadedWhenShown(async () => (await import('./MonthGrid')).MonthGrid, 5 * DAY_CELL.height);

const DAY_NAMES = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

interface Props {
  dateRange?: DateRange;
  onChangeDateRange: (range: DateRange) => void;
  markerColor?: string;
}

/** Picks a day or a range of days, from today on. */
export function VexoCalendar({ dateRange, onChangeDateRange, markerColor = Colors.primary }: Props) {
  const today = useNow();
  const range = `${dateRange?.from.getTime()} ${dateRange?.to.getTime()}`;
  // A new range turns back to the month of its first day.
  const [turned, setTurned] = useState({ range, months: 0 });
  if (turned.range !== range) setTurned({ range, months: 0 });
  const isStretched = dateRange && !isSameDay(dateRange.from, dateRange.to);
  const month = addMonths(dateRange?.from ?? today, turned.months);
  const turn = (by: number) => {
    mayPressAgain();
    setTurned({ range, months: turned.months + by });
  };

  return (
    <Animated.View entering={FadeIn} exiting={onLeaving(FadeOut)}>
      <View style={styles.header}>
        <Pressable role="button" aria-label="Previous month" onPress={() => turn(-1)} style={styles.chevron}>
          <ChevronLeft size={24} color={Colors.white} />
        </Pressable>
        <Paragraph role="heading" variants={['large', 'semibold']}>
          {formatDate(month, 'MMMM YYYY')}
        </Paragraph>
        <Pressable role="button" aria-label="Next month" onPress={() => turn(1)} style={styles.chevron}>
          <ChevronRight size={24} color={Colors.white} />
        </Pressable>
      </View>
      <View style={styles.dayNames}>
        {DAY_NAMES.map((name) => (
          <Paragraph key={name} variants={['small', 'grey', 'center']} style={styles.dayName}>
            {name}
          </Paragraph>
        ))}
      </View>
      <View>
        <MonthGrid
          key={toDayString(month)}
          initialDate={toDayString(month)}
          minDate={toDayString(today)}
          markedDates={dateRange ? getDateMarkings(dateRange, markerColor) : {}}
          onDayPress={({ dateString }) => onChangeDateRange(rangeAfterTap(dateString, dateRange))}
        />
        {/* One more tap would leave a single day of the range. After a first day the last one may come at once. */}
        {isStretched && <DoubleTapGuard key={range} />}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 16 },
  chevron: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dayNames: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: 8 },
  dayName: { width: normalize(32) },
});
