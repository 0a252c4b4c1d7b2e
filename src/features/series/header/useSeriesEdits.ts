import { dequal } from 'dequal';
import { useState } from 'react';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';

export interface SeriesValues {
  name: string;
  description: string;
  flyer: string;
  recurrence?: EventRecurrence;
}
export type SeriesEdits = Partial<SeriesValues>;

/**
 * What an organizer has changed in a series. It lies over the record, which is fetched anew many times meanwhile, and
 * so keeps what is typed without hiding what others change.
 */
export function useSeriesEdits({ name, description = '', flyer, eventTemplate }: MultiSessionEvent) {
  const [edits, setEdits] = useState<SeriesEdits>({});
  const loaded: SeriesValues = { name, description, flyer, recurrence: eventTemplate.recurrence };
  const values = { ...loaded, ...edits };

  return {
    values,
    edits,
    isDirty: !dequal(values, loaded),
    edit: (change: SeriesEdits) => setEdits((current) => ({ ...current, ...change })),
    handleDiscard: () => setEdits({}),
    /** Takes back what was saved, unless it has been changed once more. */
    settle: (saved: SeriesEdits) =>
      setEdits((current) =>
        Object.fromEntries(
          Object.entries(current).filter(([field, value]) => value !== saved[field as keyof SeriesEdits]),
        ),
      ),
  };
}
