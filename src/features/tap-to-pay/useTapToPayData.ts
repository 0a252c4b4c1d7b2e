import { useGetEvent } from '@/services/api/data/useGetEvent';
import { useGetGroupForTapToPay } from './useGetGroupForTapToPay';

export type TapToPayData = ReturnType<typeof useTapToPayData>;

/** The two records from which the state of In-Person Payments follows. */
export function useTapToPayData(
  { groupId = '', eventId }: { groupId?: string; eventId?: string },
  { enabled = true } = {},
) {
  const group = useGetGroupForTapToPay({ groupId, eventId }, { enabled });
  const event = useGetEvent({ eventId: eventId ?? '' }, { enabled: enabled && !!eventId });
  return {
    groupData: group.data,
    isFetchingGroup: group.isFetching,
    refetchGroup: group.refetch,
    eventData: event.data,
    isFetchingEvent: event.isFetching,
    refetchEvent: event.refetch,
  };
}
