import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { useSession } from '@/services/session/SessionContext';
import { useTapToPayData } from './useTapToPayData';
import { useTapToPayStateForEvent } from './useTapToPayStateForEvent';

export type DoorSalesOfEvent = ReturnType<typeof useDoorSales>;

/** Whether tickets can be sold at this event's door: worked out once, for the banners and both lists of actions. */
export function useDoorSales({ groupId, eventId }: { groupId: string; eventId: string }) {
  const { isTicketScannerSession } = useSession();
  const records = useTapToPayData({ groupId, eventId });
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
  const group = records.groupData ?? (records.hasGroupFailed ? ('unknown' as const) : ('loading' as const));
  return {
    eventState,
    group,
    showsSwitch: eventState.renderSlider && group !== 'unknown',
    leadsToSale: eventState.sellAtTheDoorAvailable || group === 'unknown',
    /** Without both records nobody is told that the event's door can't sell: the page of the sale asks for them. */
    isKnown: !!records.groupData && !!records.eventData && !eventState.sliderLoading,
  };
}
