import { fullName } from '@/domain/accounts/fullName';
import { useGetAccount } from '@/services/api/data/useGetAccount';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useNavigateToAlertPreferences } from '@/shell/navigation/go/people';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { LabeledSwitch } from '@/ui/controls/labeled-switch/LabeledSwitch';
import { SettingsDivider, SettingsItem, SettingsSectionContent } from '@/ui/controls/settings/SettingsSection';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useFollowReplies } from './data/useFollowReplies';
import { SmsOptInOptions, updateAccountSmsOptInPreferences } from './optInRecords';
import {
  AlertPreferencesAccountCard,
  AlertPreferencesError,
  AlertPreferencesLoading,
  AlertPreferencesPage,
} from './preferences/AlertPreferencesPage';
import { LabeledCheck } from './preferences/LabeledCheck';
import { OrganizationSections } from './preferences/OrganizationSections';
import { useAccountGroupOptIns } from './useAccountGroupOptIns';

/** Whether the platform may send texts, and which organizations may. */
export function UserAlertPreferences() {
  const accountRead = useGetAccount();
  const optIns = useAccountGroupOptIns({ location: 'account-settings' });
  const navigateToAlertPreferences = useNavigateToAlertPreferences();
  const { showToast } = useToast();
  const { trackUserAlertPreferencesScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: () => void trackUserAlertPreferencesScreenView() });
  useFollowReplies();

  if (accountRead.isLoadingError || optIns.isErrorGettingAccountOptIns || optIns.isErrorGettingGroupsOptIn) {
    return <AlertPreferencesError />;
  }
  if (accountRead.isPending || optIns.isLoadingAccountOptIns || optIns.isLoadingGroupsOptIn) {
    return <AlertPreferencesLoading hasChecks />;
  }

  const { avi, firstName, lastName, phone } = accountRead.data.account;
  const { vexoOptIns: prev, allGroupOptIns = [] } = optIns;
  const hasTransactional = prev?.optIns.transactional?.smsOptIn === SmsOptInOptions.Yes;
  const hasMarketing = prev?.optIns.marketing?.smsOptIn === SmsOptInOptions.Yes;
  const areAlertsAllowed = hasTransactional || hasMarketing;

  const turn = (type: 'all' | 'marketing' | 'transactional') => (value: boolean) => {
    if (prev)
      optIns.updateAccountOptIns(updateAccountSmsOptInPreferences({ prev, value, type, toastError: showToast }));
  };

  return (
    <AlertPreferencesPage>
      <AlertPreferencesAccountCard
        name={fullName({ firstName, lastName })}
        imgUri={avi}
        phone={phone}
        className="mb-2"
      />
      <SettingsSectionContent>
        <SettingsItem>
          <LabeledSwitch label="Allow Alerts" value={areAlertsAllowed} onChange={turn('all')} />
        </SettingsItem>
      </SettingsSectionContent>
      {areAlertsAllowed && (
        <>
          <SettingsSectionContent>
            <SettingsItem>
              <LabeledCheck
                label="SMS Transactional Alerts"
                checked={hasTransactional}
                onChange={turn('transactional')}
              />
            </SettingsItem>
            <SettingsDivider />
            <SettingsItem>
              <LabeledCheck label="Marketing Promotions" checked={hasMarketing} onChange={turn('marketing')} />
            </SettingsItem>
          </SettingsSectionContent>
          <OrganizationSections records={allGroupOptIns} onOpen={navigateToAlertPreferences} />
        </>
      )}
    </AlertPreferencesPage>
  );
}
