import { getAllDatesForSeries } from '@/domain/events/recurrence/dates';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useUpdateMultiSessionEvent } from '@/features/series-editor/useUpdateMultiSessionEvent';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { SeriesEdits, SeriesValues } from './useSeriesEdits';

export const getLastDate = (recurrence: EventRecurrence, timezone: string) =>
  getAllDatesForSeries(recurrence, timezone).at(-1)?.toISOString();

/** How the server hears of more dates. */
const getExtension = (recurrence: EventRecurrence, timezone: string) =>
  recurrence.ending.hasEndDate
    ? { endDate: getLastDate(recurrence, timezone) }
    : { total: recurrence.ending.nOccurrences };

interface Options {
  series: MultiSessionEvent;
  groupId: string;
  mseId: string;
  /** Told what was saved, once the new record is here. */
  onSaved: (edits: SeriesEdits) => void;
}

/** Sends what an organizer has changed in a series. */
export function useSaveSeries({ series, groupId, mseId, onSaved }: Options) {
  const { showFailure } = useToast();
  const { mutate, isPending } = useUpdateMultiSessionEvent({
    onError: (error) => showFailure(error, 'Error updating event series.'),
  });

  const save = ({ name, description, flyer }: SeriesValues, edits: SeriesEdits) =>
    mutate(
      {
        id: mseId,
        groupId,
        name,
        description,
        flyer,
        eventTemplate: { ...series.eventTemplate, applyTo: { type: 'only-new' } },
        ...(edits.recurrence && getExtension(edits.recurrence, series.timezone)),
      },
      { onSuccess: () => onSaved(edits) },
    );
  return { save, isSaving: isPending };
}
