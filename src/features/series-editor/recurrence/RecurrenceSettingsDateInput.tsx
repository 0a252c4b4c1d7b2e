import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDate } from '@/domain/dates/format';
import { DateTimeInput } from '@/features/event-visuals/DateTimeInput';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  label: string;
  /** A date as `timezone` has it. */
  value: Date;
  timezone?: string;
  onChange: (date: Date) => void;
}

export function RecurrenceSettingsDateInput({ label, value, timezone, onChange }: Props) {
  const [isPicking, setPicking] = useState(false);
  const text = formatDate(value, 'MMM D, YYYY');
  return (
    <>
      <Pressable role="button" aria-label={`${label}: ${text}`} onPress={() => setPicking(true)} style={styles.pill}>
        <Paragraph variants="small">{text}</Paragraph>
      </Pressable>
      <DateTimeInput
        isVisible={isPicking}
        mode="date"
        date={new Date(+value)}
        timeZoneName={timezone}
        onCancel={() => setPicking(false)}
        onConfirm={(date) => {
          setPicking(false);
          onChange(date);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: Spacing.L,
    borderRadius: BorderRadius.M,
    backgroundColor: Colors.systemGray7,
  },
});
