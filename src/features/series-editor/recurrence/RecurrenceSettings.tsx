import { StyleSheet, type TextStyle, View } from 'react-native';
import { calculateNumberOfOccurences } from '@/domain/events/recurrence/dates';
import { getFormattedRecurrenceDescription } from '@/domain/events/recurrence/description';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import { pluralize } from '@/domain/text';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { RecurrenceSettingsDateInput } from './RecurrenceSettingsDateInput';
import { RecurrenceSettingsNumberInput } from './RecurrenceSettingsNumberInput';
import { RecurrenceSettingsItem, RecurrenceSettingsSection } from './RecurrenceSettingsSection';
import { RecurrenceSettingsSelect } from './RecurrenceSettingsSelect';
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

const endings = [
  { value: false, label: 'after number of occurrences' },
  { value: true, label: 'on a specific date' },
];

/** How far a series goes. */
const EndingSettings = ({ form }: { form: RecurrenceForm }) => (
  <RecurrenceSettingsSection error={form.endCriteriaErrors}>
    <RecurrenceSettingsItem label="Ends">
      <RecurrenceSettingsSelect
        aria-label="Ends"
        options={endings}
        value={form.hasEndDate}
        onChange={form.onChangeHasEndDate}
      />
    </RecurrenceSettingsItem>
    {form.hasEndDate ? (
      <RecurrenceSettingsItem label="End Date">
        <RecurrenceSettingsDateInput
          label="End Date"
          value={form.endDate}
          timezone={form.timezone}
          onChange={form.setEndDate}
        />
      </RecurrenceSettingsItem>
    ) : (
      <RecurrenceSettingsItem label="Number of Occurrences">
        <RecurrenceSettingsNumberInput
          aria-label="Number of Occurrences"
          min={2}
          value={form.nOccurrences}
          onChange={form.setNOccurrences}
        />
      </RecurrenceSettingsItem>
    )}
  </RecurrenceSettingsSection>
);

/** Says how many events lie before an end date. Any other ending says it itself. */
export function EventCount({ recurrence, style }: { recurrence: EventRecurrence; style?: TextStyle }) {
  if (!recurrence.ending.hasEndDate) return null;
  const count = calculateNumberOfOccurences(recurrence);
  return (
    <Paragraph variants={['medium', 'center']} style={style}>{`(${count} ${pluralize('event', count)})`}</Paragraph>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Colors.white, opacity: 0.1 },
  summary: { gap: Spacing.XS },
});
