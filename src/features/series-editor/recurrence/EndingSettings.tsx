import { formatDate } from '@/domain';
import { DateField } from '@/platform/views/DateField';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/select/Select';
import { getParagraphStyles } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';
import { RecurrenceSettingsNumberInput } from './RecurrenceSettingsNumberInput';
import { RecurrenceSettingsItem, RecurrenceSettingsSection } from './RecurrenceSettingsSection';
import type { useExtendedRecurrence } from './useExtendedRecurrence';

const endings = [
  { value: 'count', label: 'after number of occurrences' },
  { value: 'date', label: 'on a specific date' },
];

type Props = Omit<ReturnType<typeof useExtendedRecurrence>, 'change'>;

/** How far a series goes. */
export function EndingSettings({ recurrence, problem, setHasEndDate, setEndDate, setNOccurrences }: Props) {
  const { ending } = recurrence;
  return (
    <RecurrenceSettingsSection error={problem}>
      <RecurrenceSettingsItem label="Ends">
        <Select
          value={endings[Number(ending.hasEndDate)]}
          onValueChange={(option) => option && setHasEndDate(option.value === 'date')}
        >
          <SelectTrigger className="shrink border-0 bg-transparent" aria-label="Ends">
            <SelectValue placeholder="" />
          </SelectTrigger>
          <SelectContent>
            {endings.map((option) => (
              <SelectItem key={option.value} {...option} />
            ))}
          </SelectContent>
        </Select>
      </RecurrenceSettingsItem>
      {ending.hasEndDate ? (
        <RecurrenceSettingsItem label="End Date">
          <DateField
            label="End Date"
            value={new Date(ending.endDate)}
            text={formatDate(new Date(ending.endDate), 'MMM D, YYYY')}
            onChange={setEndDate}
            style={pill}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            textStyle={getParagraphStyles('small')}
          />
        </RecurrenceSettingsItem>
      ) : (
        <RecurrenceSettingsItem label="Number of Occurrences">
          <RecurrenceSettingsNumberInput
            aria-label="Number of Occurrences"
            min={2}
            value={ending.nOccurrences}
            onChange={setNOccurrences}
          />
        </RecurrenceSettingsItem>
      )}
    </RecurrenceSettingsSection>
  );
}

const pill = {
  paddingVertical: Spacing.S,
  paddingHorizontal: Spacing.M,
  borderRadius: BorderRadius.M,
  backgroundColor: Colors.systemGray7,
};
