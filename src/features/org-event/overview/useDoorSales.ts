import { isAllowedTapToPayCountry } from '@/domain/groups/organizations';
import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { useGetGroupForTapToPay } from '@/features/tap-to-pay/useGetGroupForTapToPay';
import { useTapToPayData } from '@/features/tap-to-pay/useTapToPayData';
import { useTapToPayStateForEvent } from '@/features/tap-to-pay/useTapToPayStateForEvent';
import { useSession } from '@/services/session/SessionContext';

export type DoorSalesOfEvent = ReturnType<typeof useDoorSales>;

/** Whether tickets can be sold at this event's door: worked out once, for the banners and both lists of actions. */
export function useDoorSales({ groupId, eventId, country }: { groupId: string; eventId: string; country?: string }) {
  const { isTicketScannerSession } = useSession();
  const { data: group } = useGetGroupForTapToPay({ groupId, eventId });
  const records = useTapToPayData({ groupId, eventId }, { enabled: isAllowedTapToPayCountry(country) });
  const groupSettings = useCheckPermissions(['edit_group_settings'], groupId, undefined, GATE_FRESHNESS);
  const eventSettings = useCheckPermissions(['edit_event_settings'], groupId, eventId, GATE_FRESHNESS);

  const eventState = useTapToPayStateForEvent({
    groupId,
    eventId,
    groupData: records.groupData,
    eventData: records.eventData,
    isTicketScannerSession,
    // Both records are asked for anew while the page shows, and a row must not leave from under the finger for that.
    isFetchingGroup: (records.isFetchingGroup && !records.groupData) || groupSettings.isLoading,
    isFetchingEvent: (records.isFetchingEvent && !records.eventData) || eventSettings.isLoading,
    hasEditGroupSettingsPermission: groupSettings.hasPermission,
    hasEditEventSettingsPermission: eventSettings.hasPermission,
  });
  return { eventState, group: group ?? ('loading' as const) };
}
