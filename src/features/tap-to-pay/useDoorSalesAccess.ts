import { GATE_FRESHNESS, useCheckPermissions } from '@/features/permissions/useCheckPermissions';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useSession } from '@/services/session/SessionContext';
import { useNavigateToTapToPaySettings } from '@/shell/navigation/go/organizer';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { type EventSituation, getTapToPayStateForEvent } from './getTapToPayStateForEvent';
import { useTapToPayData } from './useTapToPayData';

export type DoorSalesAccess = ReturnType<typeof useDoorSalesAccess>;

/** Reads what decides whether this person may sell at the event's door. */
export function useDoorSalesAccess({ groupId, eventId }: { groupId: string; eventId: string }) {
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

export type TapToPayStateForEvent = ReturnType<typeof useTapToPayStateForEvent>;

/** In-Person Payments for one event: its switch, its set-up banner, and whether tickets can be sold. */
function useTapToPayStateForEvent({
  groupId,
  eventId,
  ...situation
}: EventSituation & { groupId: string; eventId: string }) {
  const { mutate: toggle } = useToggleEventTapToPayAbility();
  const onSetupBannerPressed = useNavigateToTapToPaySettings({ groupId, openSetupSheet: true });
  return {
    groupId,
    eventId,
    ...getTapToPayStateForEvent(situation),
    onSliderToggle: (enabled: boolean) => toggle({ eventId, enabled }),
    onSetupBannerPressed,
  };
}

/** Switches In-Person Payments for one event. */
function useToggleEventTapToPayAbility() {
  const { showFailure } = useToast();
  return useWrite(
    trpc.tapToPay.toggleEventTapToPayAbility.mutationOptions({
      onError: (error) => showFailure(error),
    }),
    {
      changes: ({ eventId }) => ({ tapToPayChanged: { eventId } }),
      shows: ({ eventId, enabled }) => [
        shownIn(trpc.events.getEvent.queryKey({ eventId }), (event) => ({ ...event, isTapToPayDisabled: !enabled })),
      ],
      thing: ({ eventId }) => `door sales of ${eventId}`,
    },
  );
}
