import type { PropsWithChildren } from 'react';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useNavigateToTapToPaySettings, useNavigateToTicketScanner } from '@/shell/navigation/go/organizer';
import { SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

type Props = PropsWithChildren<{ onPress?: () => void; mixpanelParams?: MixpanelEvent }>;

/** A line that says what needs doing, and leads there. */
export const OverviewStatusBanner = ({ children, onPress, mixpanelParams }: Props) => (
  <PressableScaled withHaptic disabled={!onPress} onPress={onPress} mixpanelParams={mixpanelParams}>
    <SettingsSection className="">
      <SettingsItem className="py-2">
        <Paragraph variants="xs">{children}</Paragraph>
      </SettingsItem>
    </SettingsSection>
  </PressableScaled>
);

type GroupBannerProps = { groupId: string; text: string };

function FinanceWarningOverviewStatusBanner({ groupId, text }: GroupBannerProps) {
  const { push } = useSafeRouter();
  const openFinance = () => push({ pathname: '/groups/[groupId]/finance', params: { groupId } });
  return (
    <RequirePermissions usePathParams requiredPermissions={['view_payouts']}>
      {() => <OverviewStatusBanner onPress={openFinance}>{text}</OverviewStatusBanner>}
    </RequirePermissions>
  );
}

const GoLiveOverviewStatusBanner = ({ onPress }: { onPress: () => void }) => (
  <RequirePermissions usePathParams requiredPermissions={['create_event']}>
    {() => (
      <OverviewStatusBanner onPress={onPress} mixpanelParams={{ eventName: 'Mobile-  Go Live Click-  Event Overview' }}>
        This event is a draft. Tap to go live.
      </OverviewStatusBanner>
    )}
  </RequirePermissions>
);

function EventInProgressOverviewStatusBanner({ groupId, eventId }: { groupId: string; eventId: string }) {
  const openScanner = useNavigateToTicketScanner({ groupId, eventId });
  return (
    <RequirePermissions usePathParams requiredPermissions={['scan_ticket']}>
      {() => (
        <OverviewStatusBanner onPress={openScanner}>
          This event is in progress. Tap to scan tickets
        </OverviewStatusBanner>
      )}
    </RequirePermissions>
  );
}

function TapToPayOverviewStatusBanner({ groupId, text }: GroupBannerProps) {
  const openSettings = useNavigateToTapToPaySettings({ groupId });
  return (
    <RequirePermissions usePathParams requiredPermissions={['edit_group_settings']}>
      {() => <OverviewStatusBanner onPress={openSettings}>{text}</OverviewStatusBanner>}
    </RequirePermissions>
  );
}

OverviewStatusBanner.FinanceWarning = FinanceWarningOverviewStatusBanner;
OverviewStatusBanner.GoLive = GoLiveOverviewStatusBanner;
OverviewStatusBanner.InProgress = EventInProgressOverviewStatusBanner;
OverviewStatusBanner.TapToPay = TapToPayOverviewStatusBanner;
