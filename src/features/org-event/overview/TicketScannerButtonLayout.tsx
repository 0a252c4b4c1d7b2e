import { View } from 'react-native';
import { ActionPanel, ActionRow, PanelRow } from '@/features/org-look/ActionRow';
import { RequireTicketScanner } from '@/features/permissions/RequirePermissions';
import { TapToPayFeatureFlag } from '@/features/tap-to-pay/TapToPayFeatureFlag';
import { TapToPaySlider } from '@/features/tap-to-pay/TapToPaySlider';
import type { DoorSalesAccess } from '@/features/tap-to-pay/useDoorSalesAccess';
import { alert } from '@/platform/dialogs/alert';
import { queryClient } from '@/services/api/trpc';
import { useLogoutOfTheApp } from '@/services/session/useLogoutOfTheApp';
import { haptic } from '@/ui/foundation/press/haptics';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useDoorActions } from './useDoorActions';

/** What door staff can do with their event's PIN. */
export function TicketScannerButtonLayout({ doorSalesAccess }: { doorSalesAccess: DoorSalesAccess }) {
  const { eventState, group, showsSwitch, leadsToSale } = doorSalesAccess;
  const door = useDoorActions('Event Overview - Ticket Scanner');
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });

  const askToLogOut = () => {
    haptic('medium');
    alert('Are you sure you want to log out?', 'You will have to use your PIN to log in again', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Log out', style: 'destructive', onPress: logoutOftheApp },
    ]);
  };

  return (
    <RequireTicketScanner>
      <View style={{ gap: Spacing.XL }}>
        <ActionPanel>
          <ActionRow {...door.scan} />
          <ActionRow {...door.orders} />
          <TapToPayFeatureFlag group={group}>
            {showsSwitch && (
              <PanelRow>
                <TapToPaySlider {...eventState} sliderDisabled />
              </PanelRow>
            )}
            {leadsToSale && <ActionRow {...door.sell} />}
          </TapToPayFeatureFlag>
          <ActionRow {...door.guestList} />
        </ActionPanel>
        <ActionPanel>
          <ActionRow label="Logout" onPress={askToLogOut} />
        </ActionPanel>
      </View>
    </RequireTicketScanner>
  );
}
