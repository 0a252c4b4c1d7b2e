/*
 * Offers a link to the analytics of a series, wrapped in a check of the viewer's permission in the
 * group that owns it. The content is passed as a function, so the permission wrapper decides when
 * it gets built.
 */
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { useNavigateToMultiSessionEventAnalyticsPage } from '@/shell/navigation/go/organizer';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';

/** Leads to what an organizer can read about a series. */
export function MultiSessionEventNavigation(series: { groupId: string; mseId: string }) {
  // The whole series object is handed over on press, so both ids reach the navigation.
  const navigateToAnalytics = useNavigateToMultiSessionEventAnalyticsPage();
  return (
    <RequirePermissions groupId={series.groupId} requiredPermissions={['view_multi_session_analytics']} unlessRefused>
      {() => (
        <SettingsSection className="gap-4">
          <SettingsItem>
            <LabeledInputPreview label="Analytics" onPress={() => navigateToAnalytics(series)} />
          </SettingsItem>
        </SettingsSection>
      )}
    </RequirePermissions>
  );
}
