import { getAllDatesForSeries } from '@/domain/events/recurrence/dates';
import type { EventRecurrence } from '@/domain/events/recurrence/schema';
import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useUpdateMultiSessionEvent } from '@/features/series-editor/useUpdateMultiSessionEvent';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { SeriesEdits } from './useSeriesEdits';

export const getLastDate = (recurrence: EventRecurrence, timezone: string) =>
  getAllDatesForSeries(recurrence, timezone).at(-1)?.toISOString();

/** Tells the server of more dates: by the last one, or by their number. */
const getExtension = (recurrence: EventRecurrence, timezone: string) =>
  recurrence.ending.hasEndDate
    ? { endDate: getLastDate(recurrence, timezone) }
    : { total: recurrence.ending.nOccurrences };

interface Options {
  series: MultiSessionEvent;
  groupId: string;
  mseId: string;
}

/** Sends what an organizer has changed in a series, and nothing else: it would put back what others have changed. */
export function useSaveSeries({ series, groupId, mseId }: Options) {
  const { showFailure } = useToast();
  const { mutate, isPending, isError } = useUpdateMultiSessionEvent({
    onError: (error) => showFailure(error, 'Error updating event series.'),
  });

  /** `onSaved` is called once the new record is here. */
  const save = ({ recurrence, ...fields }: SeriesEdits, onSaved: () => void) =>
    mutate(
      { id: mseId, groupId, ...fields, ...(recurrence && getExtension(recurrence, series.timezone)) },
      { onSuccess: onSaved },
    );
  return { save, isSaving: isPending, hasFailed: isError };
}
