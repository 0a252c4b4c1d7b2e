import { dequal } from 'dequal';
import { useState } from 'react';
import { getAllDatesForSeries } from '@/domain/events/recurrence/dates';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useUpdateMultiSessionEvent } from '@/features/series-editor/useUpdateMultiSessionEvent';
import { useToast } from '@/ui/foundation/overlays/Toast';

export interface SeriesValues {
  name: string;
  description: string;
  flyer: string;
  recurrence?: EventRecurrence;
}
export type SeriesEdits = Partial<SeriesValues>;

interface Options {
  series: MultiSessionEvent;
  groupId: string;
  mseId: string;
  /** Called once the new record is here. */
  onSaved: () => void;
}

/**
 * What an organizer has changed in a series. It lies over the record, which is fetched anew many times meanwhile, and
 * so keeps what is typed without hiding what others change.
 */
export function useSeriesEdits({ series, groupId, mseId, onSaved }: Options) {
  const { showFailure } = useToast();
  const { mutate, isPending, isError } = useUpdateMultiSessionEvent({
    onError: (error) => showFailure(error, 'Error updating event series.'),
  });

  const [typed, setTyped] = useState<SeriesEdits>({});
  const { name, description = '', flyer, eventTemplate, timezone } = series;
  const loaded: SeriesValues = { name, description, flyer, recurrence: eventTemplate.recurrence };
  // After a save that failed, the record may be older than what the server has: then what was typed counts as a change
  // even if it equals the record.
  const isChange = (field: keyof SeriesValues, value: unknown) => isError || !dequal(value, loaded[field]);
  const edits = pick(typed, isChange);

  /** Sends only the changed fields: the others would put back what somebody else has changed. */
  function save(onSuccess?: () => void) {
    const { recurrence, ...fields } = edits;
    const extension = recurrence && getExtension(recurrence, timezone);
    const finish = () => {
      // What has been changed once more since then stays.
      setTyped((current) => pick(current, (field, value) => value !== edits[field]));
      onSaved();
      onSuccess?.();
    };
    mutate({ id: mseId, groupId, ...fields, ...extension }, { onSuccess: finish });
  }

  return {
    loaded,
    values: { ...loaded, ...typed },
    edits,
    isDirty: Object.keys(edits).length > 0,
    edit: (change: SeriesEdits) => setTyped((current) => pick({ ...current, ...change }, isChange)),
    handleDiscard: () => setTyped({}),
    save,
    isSaving: isPending,
  };
}

const pick = (edits: SeriesEdits, isWanted: (field: keyof SeriesValues, value: unknown) => boolean): SeriesEdits =>
  Object.fromEntries(Object.entries(edits).filter(([field, value]) => isWanted(field as keyof SeriesValues, value)));

/** Tells the server of more dates: by the last one, or by their number. */
const getExtension = (recurrence: EventRecurrence, timezone: string) =>
  recurrence.ending.hasEndDate
    ? { endDate: getLastDate(recurrence, timezone) }
    : { total: recurrence.ending.nOccurrences };

export const getLastDate = (recurrence: EventRecurrence, timezone: string) =>
  getAllDatesForSeries(recurrence, timezone).at(-1)?.toISOString();
