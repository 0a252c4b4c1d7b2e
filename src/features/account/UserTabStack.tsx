import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const routes = [
  'account/index',
  'account/editProfile',
  'account/accountSettings/index',
  'account/accountSettings/changeApiUrl',
  'account/accountSettings/changeEmail',
  'account/accountSettings/changePhone',
  'account/accountSettings/alertPreferences/[id]',
  'account/accountSettings/alertPreferences/userAlertPreferences',
  'account/social/followers/index',
  'account/social/following/index',
  'account/notifications/index',
];

const routeOptions = { 'account/editProfile': stackOptions.noHeader };

/** A screen that is opened by its link gets the profile below it, so that Back leads there. */
export const unstable_settings = { anchor: 'account/index' };

/** The tab of a person's own profile and settings. Door staff have none. */
export function UserTabStack() {
  useFeatureFlagFocusListener({});
  const { isAccountSession, isLoading } = useSession();
  const { replace } = useSafeRouter();
  if (isLoading) return null;
  // The stack stays mounted below the sign-in page: who came by a link finds its screen after signing in.
  return (
    <>
      <StackNavigator routes={routes} routeOptions={routeOptions} isBlank={!isAccountSession} />
      {!isAccountSession && (
        <AuthTakeover.UnauthedPage cancelButton={{ title: 'Browse events', onPress: () => replace('/home') }} />
      )}
    </>
  );
}
