import { useQuery } from '@tanstack/react-query';
import { useGetEvent } from '@/services/api/data/useGetEvent';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';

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

export type TapToPayGroup = RouterOutputs['groups']['getGroupForTapToPay'];

/** What selling at the door has to know of an organization. Door staff ask by way of their event. */
export const useGetGroupForTapToPay = (input: RouterInputs['groups']['getGroupForTapToPay'], options?: QueryChoices) =>
  useQuery(trpc.groups.getGroupForTapToPay.queryOptions(input, options));
