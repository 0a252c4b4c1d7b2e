import { TapToPayNotSetup } from '@/domain/money/payments';
import { ActionPanel, ActionRow } from '@/features/org-look/ActionRow';
import { TapToPayFeatureFlag } from '@/features/tap-to-pay/TapToPayFeatureFlag';
import { useDeviceSavedDismissal } from '@/features/walkthrough/useDeviceSavedDismissal';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useNavigateToTapToPaySettings } from '@/shell/navigation/go/organizer';
import type { GroupOverviewData } from './useFetchGroupOverviewData';

/** The pages of an organization, each for those who may. */
export function Destinations({ groupId, group, metrics, events }: GroupOverviewData & { groupId: string }) {
  const { push } = useSafeRouter();
  const navigateToTapToPaySettings = useNavigateToTapToPaySettings({ groupId });
  const newTag = useDeviceSavedDismissal('in-person-payments-group-page-new-tag');
  const params = { groupId };
  const needsDetails = group?.needsStripeOnboarding && events?.some(({ isFree }) => !isFree);

  const manageInPersonPayments = () => {
    if (!newTag.hasSeen && (group?.tapToPayState ?? TapToPayNotSetup) === TapToPayNotSetup) void newTag.setHasSeen();
    navigateToTapToPaySettings();
  };

  return (
    <ActionPanel>
      <ActionRow
        label="View Events"
        value={metrics && String(metrics.eventsLength)}
        mixpanelParams={{ eventName: 'Mobile-  View Events Click-  Organizer Tab' }}
        onPress={() => push({ pathname: '/groups/[groupId]/events', params })}
      />
      <ActionRow
        requires="view_payouts"
        label="Manage Finances"
        value={needsDetails ? 'Details Required' : undefined}
        mixpanelParams={{ eventName: 'Mobile-  Finance Button-  Organizer Tab' }}
        onPress={() => push({ pathname: '/groups/[groupId]/finance', params })}
      />
      <ActionRow
        requires="edit_group_settings"
        label="Edit Profile"
        mixpanelParams={{ eventName: 'Mobile-  Settings Button-  Organizer Tab' }}
        onPress={() => push({ pathname: '/groups/[groupId]/settings', params })}
      />
      <TapToPayFeatureFlag group={group ?? 'loading'}>
        <ActionRow
          requires="edit_group_settings"
          label="Manage In-Person Payments"
          mixpanelParams={{ eventName: 'Mobile- Manage In Person Payments - Organizer Dashboard' }}
          onPress={manageInPersonPayments}
        />
      </TapToPayFeatureFlag>
    </ActionPanel>
  );
}
