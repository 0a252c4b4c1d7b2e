import { useController, useWatch } from 'react-hook-form';
import { startEndRules } from '@/features/event-visuals/EventVisualsCombinedStartEnd';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsRecurrence } from '@/features/series-editor/EventVisualsRecurrence';

export function EventRecurrenceRow({ control }: { control: EventVisualsControl }) {
  const { field: recurrence } = useController({ control, name: 'recurrence' });
  const [startUtc, endUtc, timezone] = useWatch({ control, name: ['startUtc', 'endUtc', 'timezone'] });
  const { startUtc: rules } = startEndRules({ startUtc, endUtc });
  const { field: start } = useController({ control, name: 'startUtc', rules });
  return (
    <EventVisualsRecurrence
      type="create"
      control={control}
      timezone={timezone}
      recurrence={recurrence.value}
      onChangeRecurrence={recurrence.onChange}
      startUtc={startUtc}
      onChangeStartUtc={start.onChange}
      endUtc={endUtc}
    />
  );
}
