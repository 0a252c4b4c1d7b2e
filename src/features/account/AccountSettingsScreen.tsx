import { StyleSheet } from 'react-native';
import { getWebOrigins } from '@/domain/origins';
import { formatPhoneNumber_Legacy } from '@/domain/phone';
import { useCanConnectSpotify } from '@/features/spotify/useCheckSpotifyAuthStatus';
import { buildInfo } from '@/platform/device/buildInfo';
import { alert } from '@/platform/dialogs/alert';
import { type OwnAccount, useGetAccount } from '@/services/api/data/useGetAccount';
import { queryClient } from '@/services/api/trpc';
import { useEnvironment } from '@/services/environment';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useLogoutOfTheApp } from '@/services/session/useLogoutOfTheApp';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';
import { Page } from '@/shell/page/Page';
import { openOutsideLink } from '@/shell/sharing/openLinks';
import { BackButton } from '@/ui/controls/header/BackButton';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { failureOf, LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { PreviewRow, Section } from './forms/rows';
import { DeveloperRows } from './settings/DeveloperRows';
import { LoadingState } from './settings/LoadingState';
import { PrivacyRows } from './settings/PrivacyRows';
import { SpotifyRow } from './settings/SpotifyRow';
import { useIntercomChat } from './settings/useIntercomChat';

export function AccountSettingsScreen() {
  const { trackAccountSettingsScreenView } = useTrackRudderStackEvent();
  useAppHasEnteredFromBackground({ onEntered: () => void trackAccountSettingsScreenView() });
  const query = useGetAccount();

  const failure = failureOf(query, { title: 'There was a problem getting your settings' });
  if (failure) {
    return (
      <Page leftIcon={<BackButton />} useSafeArea={false}>
        <LoadFailure {...failure} />
        <Section title="Logout">
          <LogoutRow />
        </Section>
        <TabBarSpacingView />
      </Page>
    );
  }
  return query.data ? <SettingsList account={query.data.account} /> : <LoadingState />;
}

function SettingsList({ account }: { account: OwnAccount }) {
  const { push } = useSafeRouter();
  const { isProd } = useEnvironment();
  const canConnectSpotify = useCanConnectSpotify();
  const chat = useIntercomChat();

  return (
    <Page headerTitle="Settings" useSafeArea={false}>
      <PageScrollView contentContainerStyle={styles.sections}>
        <Section title="General">
          <PreviewRow
            label="Email"
            value={account.email || 'None'}
            onPress={() => push('/account/accountSettings/changeEmail')}
          />
          <PreviewRow
            label="Phone"
            value={account.phone ? formatPhoneNumber_Legacy(account.phone) : 'None'}
            onPress={() => push('/account/accountSettings/changePhone')}
          />
          <PreviewRow label="Support" value={chat.isLoading ? 'Loading...' : 'Contact Us'} onPress={chat.openChat} />
        </Section>
        {canConnectSpotify && (
          <Section title="Personalize recommendations">
            <SpotifyRow />
          </Section>
        )}
        <Section title="Notifications">
          <PreviewRow
            label="Alert Preferences"
            onPress={() => push('/account/accountSettings/alertPreferences/userAlertPreferences')}
          />
        </Section>
        <Section title="Profile">
          <PrivacyRows account={account} />
          <PreviewRow label="Blocked Accounts" onPress={() => push('/account/blocking')} />
        </Section>
        <Section title="Build Info">
          <PreviewRow label="App Version" value={buildInfo.appVersion} />
          <PreviewRow label="Build Version" value={buildInfo.buildNumber} />
          <PreviewRow
            label="Legal"
            value="Privacy & Terms"
            onPress={() => openOutsideLink(`${getWebOrigins().production}/privacy`)}
          />
        </Section>
        <Section title="Logout">
          <LogoutRow />
          <PreviewRow label="Advanced Settings" onPress={() => push('/account/accountSettings/advancedSettings')} />
          {!isProd && (
            <DeveloperRows accountId={account._id} onOpenStressTest={() => push('/account/memory-stress-test')} />
          )}
        </Section>
        <TabBarSpacingView />
      </PageScrollView>
    </Page>
  );
}

function LogoutRow() {
  const { trackEvent } = useMixpanel();
  const { logoutOftheApp } = useLogoutOfTheApp({ trpcQueryClient: queryClient });

  function logOut() {
    void trackEvent({ eventName: 'Mobile-  Logout-  Account Settings' });
    logoutOftheApp();
  }
  return <PreviewRow label="Logout" onPress={() => withLogoutAlert(logOut)} />;
}

const withLogoutAlert = (logOut: () => void) =>
  alert('Logging out', 'Are you sure you want to log out of your account?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Log out', style: 'destructive', onPress: logOut },
  ]);

const styles = StyleSheet.create({ sections: { gap: Spacing.XXL, paddingTop: Spacing.L } });
