import { useGetEvent } from '@/services/api/data/useGetEvent';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';
import { useGetGroupForTapToPay } from './useGetGroupForTapToPay';

export type TapToPayData = ReturnType<typeof useTapToPayData>;

/** The two records from which the state of In-Person Payments follows. */
export function useTapToPayData({ groupId = '', eventId }: { groupId?: string; eventId?: string }) {
  const group = useGetGroupForTapToPay({ groupId, eventId });
  const event = useGetEvent({ eventId: eventId ?? '' }, { enabled: !!eventId });
  return {
    groupData: group.data,
    isFetchingGroup: group.isFetching,
    /** True also while the record is asked for again. */
    hasGroupFailed: !group.data && group.errorUpdateCount > 0,
    groupFailure: failureOf(group, { compact: true }),
    refetchGroup: group.refetch,
    eventData: event.data,
    isFetchingEvent: event.isFetching,
    refetchEvent: event.refetch,
  };
}
