import { useController, useWatch } from 'react-hook-form';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsRecurrence } from '@/features/series-editor/EventVisualsRecurrence';

export function EventRecurrenceRow({ control }: { control: EventVisualsControl }) {
  const { field: recurrence } = useController({ control, name: 'recurrence' });
  const { field: start } = useController({ control, name: 'startUtc' });
  const [endUtc, timezone] = useWatch({ control, name: ['endUtc', 'timezone'] });
  return (
    <EventVisualsRecurrence
      type="create"
      control={control}
      timezone={timezone}
      recurrence={recurrence.value}
      onChangeRecurrence={recurrence.onChange}
      startUtc={start.value}
      onChangeStartUtc={start.onChange}
      endUtc={endUtc}
    />
  );
}
