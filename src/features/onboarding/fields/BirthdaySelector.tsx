import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import { useNow } from '@/platform/device/useNow';
import { DateTimePicker, showDateTimeDialog } from '@/platform/dialogs/DateTimePicker';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { ParagraphFonts } from '@/ui/foundation/text/Paragraph';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { OnboardingText } from '@/ui/foundation/tokens/onboardingLook';
import { FittedText } from '../kit/FittedText';

const TYPICAL_AGE = 22;

const timeZoneName = 'UTC';
const minimumDate = new Date(Date.UTC(1900, 0, 1));

/**
 * A birthday is a day of the calendar, the same in every time zone. Here and on the server it is that day's midnight in
 * UTC: phones give a date of long ago the offset of today, so that a midnight of their own may be the day before.
 */
export const toBirthday = (instant: Date | string) => new Date(new Date(instant).setUTCHours(0, 0, 0, 0));

interface Props {
  selectedDate?: Date;
  /** Gets nothing while a browser's field holds a day that is half typed, or nobody's birthday. */
  onDateChange: (date: Date | undefined) => void;
}

export function BirthdaySelector({ selectedDate, onDateChange }: Props) {
  const now = useNow();
  const yearsAgo = (years: number) => new Date(Date.UTC(now.getFullYear() - years, now.getMonth(), now.getDate()));
  const maximumDate = yearsAgo(0); // the same all day: a new bound stops the wheels
  const value = selectedDate ?? yearsAgo(TYPICAL_AGE);
  const request = { minimumDate, maximumDate, value, timeZoneName, mode: 'date', display: 'spinner' } as const;
  const isAllowed = (day: Date) => day >= minimumDate && day <= maximumDate;
  const text = formatDate(dateInZone(value, timeZoneName), 'MMM D, YYYY');

  async function ask() {
    const picked = await showDateTimeDialog?.(request);
    if (picked) onDateChange(picked);
  }

  return (
    <View className="gap-2 px-2">
      <Pressable
        role={showDateTimeDialog && 'button'}
        aria-label={`Birthday: ${text}`}
        disabled={!showDateTimeDialog}
        onPress={ask}
        className="h-[52px] justify-center rounded-md bg-input/70 px-3"
      >
        <Text
          allowFontScaling={false}
          className={cn('font-display-medium text-xl', !selectedDate && 'text-muted-foreground')}
        >
          {text}
        </Text>
      </Pressable>
      <FittedText variant="muted">Add your birthday for curated celebration picks.</FittedText>
      {!showDateTimeDialog && (
        <View className="mt-6">
          <DateTimePicker
            {...request}
            styleIOS={styles.wheels}
            fieldStyle={{ ...field, color: selectedDate ? Colors.white : Colors.grey }}
            onChange={(day) => onDateChange(day && isAllowed(toBirthday(day)) ? day : undefined)}
          />
        </View>
      )}
    </View>
  );
}

const field = {
  ...OnboardingText.dateField,
  padding: Spacing.L,
  borderRadius: BorderRadius.M,
  backgroundColor: Colors.backgroundDarker,
  fontFamily: ParagraphFonts.regular,
};

const styles = StyleSheet.create({ wheels: { alignSelf: 'center' } });
