/*
 * Lets the user choose how a recurrence ends and shows the one input that fits: a date or a number
 * of occurrences. All values and setters come from the recurrence form, so the inputs can be
 * swapped without holding anything themselves. The section shows the form's errors about the end,
 * whichever input is visible.
 */
import { RecurrenceSettingsDateInput } from './RecurrenceSettingsDateInput';
import { RecurrenceSettingsNumberInput } from './RecurrenceSettingsNumberInput';
import { RecurrenceSettingsItem, RecurrenceSettingsSection } from './RecurrenceSettingsSection';
import { RecurrenceSettingsSelect } from './RecurrenceSettingsSelect';
import type { RecurrenceForm } from './useRecurrenceSettings';

/**
 * The values are those of form.hasEndDate, so false leads to the count, which starts at 2, and
 * true to the date.
 */
const endings = [
  { value: false, label: 'after number of occurrences' },
  { value: true, label: 'on a specific date' },
];

/** How far a series goes. */
export const EndingSettings = ({ form }: { form: RecurrenceForm }) => (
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
