import { StyleSheet, View } from 'react-native';
import { type DayOfWeek, DaysOfWeekValues } from '@/domain/events/recurrence/schema';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { TOUCH_SIZE } from '@/ui/foundation/tokens/measures';

interface Props {
  isDayOfWeekEnabled: Partial<Record<DayOfWeek, boolean>>;
  toggleDayOfWeek: (day: DayOfWeek) => void;
  disabled?: boolean;
}

export const RecurrenceSettingsDaysOfTheWeek = ({ isDayOfWeekEnabled, toggleDayOfWeek, disabled }: Props) => (
  <View style={styles.days}>
    {DaysOfWeekValues.map((day) => (
      <Pressable
        key={day}
        role="checkbox"
        aria-label={day}
        aria-checked={!!isDayOfWeekEnabled[day]}
        disabled={disabled}
        onPress={() => {
          haptic('light');
          toggleDayOfWeek(day);
        }}
        style={styles.reach}
      >
        <View style={[styles.day, isDayOfWeekEnabled[day] && styles.selected]}>
          <Paragraph variants="small" style={!isDayOfWeekEnabled[day] && styles.unselected}>
            {day[0]}
          </Paragraph>
        </View>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  days: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  reach: { width: TOUCH_SIZE, flexShrink: 1, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  day: {
    width: 27,
    height: 27,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.backgroundLight,
  },
  selected: { backgroundColor: Colors.backgroundDark },
  unselected: { color: Colors.systemGray },
});
