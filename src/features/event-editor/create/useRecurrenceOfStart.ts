import { useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { moveRecurrence } from '@/domain/events/recurrence/move';
import { RefinedEventRecurrence } from '@/domain/events/recurrence/validation';
import type { EventForm } from '../form/changedFields';

/** A recurrence has a start of its own, which has to follow the event's. Moved past the series' end it can't be saved. */
export function useRecurrenceOfStart({ control, setValue }: EventForm) {
  const [recurrence, startUtc, timezone] = useWatch({ control, name: ['recurrence', 'startUtc', 'timezone'] });

  useEffect(() => {
    const moved = recurrence && startUtc ? moveRecurrence(recurrence, startUtc, timezone) : recurrence;
    if (moved !== recurrence) setValue('recurrence', moved);
  }, [recurrence, startUtc, timezone, setValue]);

  return { isRecurrenceValid: !recurrence || RefinedEventRecurrence.safeParse(recurrence).success };
}
