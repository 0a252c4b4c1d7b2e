import { useGetInPersonPaymentsTickets } from '@/features/event-data/useGetEventPageTickets';
import { useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { getTapToPayStateForEvent } from '@/features/tap-to-pay/getTapToPayStateForEvent';
import { useGetGroupForTapToPay } from '@/features/tap-to-pay/useTapToPayData';
import { useGetEvent } from '@/services/api/data/useGetEvent';
import { explainFailure } from '@/services/api/errors';
import { useSession } from '@/services/session/SessionContext';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { useGetStripeLocationId } from '../reader/useGetStripeLocationId';

export type SaleData = ReturnType<typeof useSaleData>;

// Somebody else may have switched the door sales off since the overview was loaded.
const FRESH = { refetchOnMount: 'always' } as const;

/** What a seller needs before the first sale. */
export function useSaleData({ groupId, eventId }: { groupId: string; eventId: string }) {
  const group = useGetGroupForTapToPay({ groupId, eventId }, FRESH);
  const event = useGetEvent({ eventId }, FRESH);
  const tickets = useGetInPersonPaymentsTickets({ eventId });
  const location = useGetStripeLocationId({ groupId, eventId });

  const { sliderValue: isSwitchedOn, validationData } = getTapToPayStateForEvent({
    groupData: group.data,
    eventData: event.data,
    isTicketScannerSession: useSession().isTicketScannerSession,
    hasEditGroupSettingsPermission: useCheckPermissions(['edit_group_settings'], groupId).hasPermission,
    hasEditEventSettingsPermission: useCheckPermissions(['edit_event_settings'], groupId, eventId).hasPermission,
  });

  const needed = [group, event, tickets];
  const onRetry = () => Promise.all([...needed, location].map(({ refetch }) => refetch()));
  const isLoadingData = !group.isFetchedAfterMount || !event.isFetchedAfterMount || !location.isFetched;

  return {
    groupData: group.data,
    eventData: event.data,
    eventTickets: tickets.data,
    refetchEventTickets: () => void tickets.refetch(),
    locationId: location.data?.locationId,
    locationError: location.error ? explainFailure(location.error) : undefined,
    /** True until the reader can start, which doesn't wait for the tickets. */
    isLoadingData,
    isLoading: isLoadingData || needed.some(({ isPending }) => isPending),
    failure: needed.map((query) => failureOf(query, { onRetry })).find(Boolean),
    switchedOffMessage: isSwitchedOn
      ? undefined
      : (validationData.failureMessage ?? 'In-Person Payments are disabled for this event'),
  };
}
