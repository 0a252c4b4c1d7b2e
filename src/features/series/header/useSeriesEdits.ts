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

const pick = (edits: SeriesEdits, isWanted: (field: keyof SeriesValues, value: unknown) => boolean): SeriesEdits =>
  Object.fromEntries(Object.entries(edits).filter(([field, value]) => isWanted(field as keyof SeriesValues, value)));

/**
 * What an organizer has changed in a series. It lies over the record, which is fetched anew many times meanwhile, and
 * so keeps what is typed without hiding what others change. After a save that failed, the record may be older than what
 * the server has: then what was typed counts as a change even if it equals the record.
 */
export function useSeriesEdits(
  { name, description = '', flyer, eventTemplate }: MultiSessionEvent,
  isInDoubt: boolean,
) {
  const [typed, setTyped] = useState<SeriesEdits>({});
  const loaded: SeriesValues = { name, description, flyer, recurrence: eventTemplate.recurrence };
  const whereChanged = (field: keyof SeriesValues, value: unknown) => isInDoubt || !dequal(value, loaded[field]);
  const edits = pick(typed, whereChanged);

  return {
    values: { ...loaded, ...typed },
    edits,
    isDirty: Object.keys(edits).length > 0,
    edit: (change: SeriesEdits) => setTyped((current) => pick({ ...current, ...change }, whereChanged)),
    handleDiscard: () => setTyped({}),
    /** Takes back what was saved, unless it has been changed once more. */
    settle: (saved: SeriesEdits) => setTyped((current) => pick(current, (field, value) => value !== saved[field])),
  };
}
