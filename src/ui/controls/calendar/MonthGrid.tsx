import Calendar, { type CalendarProps } from 'react-native-calendars/src/calendar';
import { ParagraphFonts } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { DAY_CELL } from './dayRanges';

const centred = { alignItems: 'center', justifyContent: 'center' };

const MONTH_CALENDAR_THEME = {
  backgroundColor: Colors.opacityZero,
  calendarBackground: Colors.opacityZero,
  dayTextColor: Colors.offWhite,
  todayTextColor: Colors.offWhite,
  textDisabledColor: Colors.grey,
  selectedDayBackgroundColor: Colors.white,
  selectedDayTextColor: Colors.black,
  textDayFontFamily: ParagraphFonts.regular,
  textDayStyle: { marginTop: 0 },
  weekVerticalMargin: 2,
  'stylesheet.day.basic': { base: { ...DAY_CELL, ...centred } },
  'stylesheet.calendar.main': {
    container: { backgroundColor: Colors.opacityZero },
    dayContainer: { flex: 1, height: DAY_CELL.height, ...centred },
  },
};

const NoHeader = () => null;

/** The days of one month. */
export function MonthGrid(days: Pick<CalendarProps, 'initialDate' | 'minDate' | 'markedDates' | 'onDayPress'>) {
  return (
    <Calendar
      {...days}
      firstDay={0}
      markingType="custom"
      customHeader={NoHeader}
      disableMonthChange
      enableSwipeMonths={false}
      theme={MONTH_CALENDAR_THEME}
    />
  );
}
