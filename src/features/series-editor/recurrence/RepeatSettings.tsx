import { StyleSheet, View } from 'react-native';
import { pluralize } from '@/domain/text';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { RecurrenceSettingsDaysOfTheWeek } from './RecurrenceSettingsDaysOfTheWeek';
import { RecurrenceSettingsNumberInput } from './RecurrenceSettingsNumberInput';
import { RecurrenceSettingsItem, RecurrenceSettingsSection } from './RecurrenceSettingsSection';
import { RecurrenceSettingsSelect } from './RecurrenceSettingsSelect';
import type { RecurrenceForm } from './useRecurrenceSettings';

const UNITS = [
  ['Daily', 'day'],
  ['Weekly', 'week'],
  ['Monthly', 'month'],
  ['Annual', 'year'],
] as const;

/** How often the events take place. Guests of a live series rely on it, so there it is locked. */
export function RepeatSettings({ form, isLocked }: { form: RecurrenceForm; isLocked: boolean }) {
  const { recurrenceRepeatType: type, recurrenceRepeatAmount: every } = form;
  return (
    <RecurrenceSettingsSection error={form.repeatCriteriaErrors}>
      <RecurrenceSettingsItem label="Repeats Every">
        <View style={styles.interval}>
          <RecurrenceSettingsNumberInput
            aria-label="Repeats Every"
            min={1}
            value={every}
            onChange={form.setRecurrenceRepeatAmount}
            disabled={isLocked}
          />
          <RecurrenceSettingsSelect
            aria-label="Unit"
            options={UNITS.map(([value, unit]) => ({ value, label: pluralize(unit, every) }))}
            value={type}
            onChange={form.setRecurrenceRepeatType}
            disabled={isLocked}
          />
        </View>
      </RecurrenceSettingsItem>
      {type !== 'Daily' && (
        <RecurrenceSettingsItem label="On">
          {type === 'Weekly' ? (
            <RecurrenceSettingsDaysOfTheWeek
              isDayOfWeekEnabled={form.daysOfWeek}
              toggleDayOfWeek={form.toggleDayOfWeek}
              disabled={isLocked}
            />
          ) : (
            <RecurrenceSettingsSelect
              aria-label="On"
              options={form.onOptions}
              value={form.onValue}
              onChange={form.onChangeOnValue}
              disabled={isLocked}
            />
          )}
        </RecurrenceSettingsItem>
      )}
      {isLocked && <View style={styles.veil} />}
    </RecurrenceSettingsSection>
  );
}

const styles = StyleSheet.create({
  interval: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: toRGBA(Colors.black, 0.4) },
});
