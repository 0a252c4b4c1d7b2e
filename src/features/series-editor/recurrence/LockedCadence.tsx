import { StyleSheet, View } from 'react-native';
import { DaysOfWeekValues, type EventRecurrence } from '@/domain';
import { pluralize } from '@/shell/text/plural';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { RecurrenceSettingsItem, RecurrenceSettingsSection } from './RecurrenceSettingsSection';

const UNITS = { Daily: 'day', Weekly: 'week', Monthly: 'month', Annual: 'year' };

/** How often the events of a live series take place. Guests rely on it, so it stays. */
export function LockedCadence({ every = 1, options }: Pick<EventRecurrence, 'every' | 'options'>) {
  return (
    <>
      <View style={{ opacity: 0.6 }}>
        <RecurrenceSettingsSection>
          <RecurrenceSettingsItem label="Repeats Every">
            <Paragraph variants="medium">{`${every} ${pluralize(UNITS[options.type], every)}`}</Paragraph>
          </RecurrenceSettingsItem>
          {options.type === 'Weekly' && (
            <RecurrenceSettingsItem label="On">
              <Weekdays selectedDays={options.selectedDays} />
            </RecurrenceSettingsItem>
          )}
        </RecurrenceSettingsSection>
      </View>
      <Paragraph variants={['large', 'center']}>This series is already live, so the cadence can't be edited.</Paragraph>
    </>
  );
}

type SelectedDays = Extract<EventRecurrence['options'], { type: 'Weekly' }>['selectedDays'];

const Weekdays = ({ selectedDays }: { selectedDays: SelectedDays }) => (
  <View aria-label={DaysOfWeekValues.filter((day) => selectedDays[day]).join(', ')} accessible style={styles.days}>
    {DaysOfWeekValues.map((day) => (
      <View key={day} style={[styles.day, selectedDays[day] && styles.selected]}>
        <Paragraph variants="small" style={!selectedDays[day] && { color: Colors.systemGray }}>
          {day[0]}
        </Paragraph>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XS },
  day: {
    width: 27,
    height: 27,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.backgroundLight,
  },
  selected: { backgroundColor: Colors.backgroundDark },
});
