import { View } from 'react-native';
import { ActionPanel, ActionRow, PanelRow } from '@/features/org-look/ActionRow';
import { ProhibitForTicketScanner } from '@/features/permissions/RequirePermissions';
import { TapToPayFeatureFlag } from '@/features/tap-to-pay/TapToPayFeatureFlag';
import { TapToPaySlider } from '@/features/tap-to-pay/TapToPaySlider';
import type { DoorSalesAccess } from '@/features/tap-to-pay/useDoorSalesAccess';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useNavigateToEditEventVisuals, useNavigateToOrgOrdersPage } from '@/shell/navigation/go/organizer';
import { useEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { DoubleTapGuard } from '@/ui/foundation/press/DoubleTapGuard';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useDoorActions } from './useDoorActions';

/** Every way to manage the event, each for those who may. */
export function OrganizerButtonLayout({
  eventUrl,
  doorSalesAccess,
}: {
  eventUrl: string;
  doorSalesAccess: DoorSalesAccess;
}) {
  const { eventState, group, showsSwitch, leadsToSale } = doorSalesAccess;
  const params = useEventGroupSearchParams();
  const { push } = useSafeRouter();
  const door = useDoorActions('Event Overview - Organization Team Member');
  const { navigateToOrgPendingOrdersPage } = useNavigateToOrgOrdersPage();
  const navigateToEvent = useNavigateToEvent();
  const navigateToEditEventVisuals = useNavigateToEditEventVisuals();

  return (
    <ProhibitForTicketScanner>
      <View style={{ gap: Spacing.XL }}>
        <ActionPanel>
          <ActionRow requires="scan_ticket" {...door.scan} />
          <ActionRow requires="view_attendee" {...door.orders} />
          <ActionRow
            requires="view_pending_orders"
            label="Approve Pending Guests"
            onPress={() => navigateToOrgPendingOrdersPage(params.groupId, params.eventId)}
          />
          <ActionRow requires="manage_private_guest_list" {...door.guestList} />
        </ActionPanel>
        {(showsSwitch || leadsToSale) && (
          <TapToPayFeatureFlag group={group}>
            <ActionPanel>
              {showsSwitch && (
                <PanelRow>
                  <TapToPaySlider {...eventState} />
                  {/* It comes late, and takes the place of "View Event Page". */}
                  <DoubleTapGuard />
                </PanelRow>
              )}
              {leadsToSale && <ActionRow {...door.sell} />}
            </ActionPanel>
          </TapToPayFeatureFlag>
        )}
        <ActionPanel>
          <ActionRow label="View Event Page" onPress={() => navigateToEvent({ url: eventUrl })} />
          <ActionRow
            requires="edit_event_visuals"
            label="Edit Event Page"
            onPress={() => navigateToEditEventVisuals(params.eventId)}
          />
          <ActionRow
            requires="view_sales_analytics"
            label="Tracking Links"
            mixpanelParams={{ eventName: 'Mobile-  Tracking Links Click-  Event Overview' }}
            onPress={() => push({ pathname: '/groups/[groupId]/event/[eventId]/tracking-links', params })}
          />
          <ActionRow
            requires="view_ticket_scan_pins"
            label="Ticket Scanners"
            mixpanelParams={{ eventName: 'Mobile-  Scan Tickets Click-  Ticket Scanner' }}
            onPress={() => push({ pathname: '/groups/[groupId]/event/[eventId]/ticket-scanners', params })}
          />
        </ActionPanel>
      </View>
    </ProhibitForTicketScanner>
  );
}
