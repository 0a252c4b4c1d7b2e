import { StyleSheet, View } from 'react-native';
import { getFormattedRecurrenceDescription } from '@/domain/events/recurrence/description';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EndingSettings } from './EndingSettings';
import { EventCount } from './EventCount';
import { RepeatSettings } from './RepeatSettings';
import type { RecurrenceForm, RecurrenceMode } from './useRecurrenceSettings';

export function RecurrenceSettings({ form, type }: { form: RecurrenceForm; type: RecurrenceMode }) {
  const { height } = useDimensions();
  return (
    <View style={{ minHeight: height, gap: Spacing.L }}>
      <View style={styles.divider} />
      <RepeatSettings form={form} isLocked={type === 'edit'} />
      {type === 'edit' && (
        <Paragraph variants={['large', 'center']}>
          This series is already live, so the cadence can't be edited.
        </Paragraph>
      )}
      <EndingSettings form={form} />
      <View style={styles.divider} />
      <View style={styles.summary}>
        <Paragraph variants={['large', 'center']}>{getFormattedRecurrenceDescription(form.eventRecurrence)}</Paragraph>
        <EventCount recurrence={form.eventRecurrence} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Colors.white, opacity: 0.1 },
  summary: { gap: Spacing.XS },
});
