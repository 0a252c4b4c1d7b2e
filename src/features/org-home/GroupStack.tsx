import { Slot, useIsFocused, usePathname } from 'expo-router';
import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useSafeEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';
import { useOverrideTabBar } from '@/shell/navigation/useOverrideTabBar';

const { noHeader, noAnimation } = stackOptions;

const routes = [
  '(index)',
  'finance',
  'events',
  'event/[eventId]',
  'settings/index',
  'settings/contact-info',
  'settings/social-media',
  'multisessionevents/[mseId]/index',
  'multisessionevents/[mseId]/analytics',
];

/** The pages of one organization. */
export function GroupStack() {
  const ids = useSafeEventGroupSearchParams();
  const { groupId } = ids;
  useFeatureFlagFocusListener(ids);
  const { isTicketScannerSession } = useSession();
  const router = useSafeRouter();
  const isOnHome = usePathname() === `/groups/${groupId}`;
  const isInFront = useIsFocused();

  // A page that was opened by its address has no home below it to return to.
  useOverrideTabBar({
    route: '(orgTab)',
    onPress: () => groupId && router.dismissTo({ pathname: '/groups/[groupId]', params: { groupId } }),
    enabled: isInFront && !isOnHome,
  });

  const routeOptions = {
    '(index)': { ...noAnimation, gestureEnabled: false },
    finance: noHeader,
    'event/[eventId]': { ...noHeader, ...(isTicketScannerSession && noAnimation) },
  };
  return <StackNavigator routes={routes} routeOptions={routeOptions} />;
}

/** Makes the home's folder "(index)" one screen of the stack above. */
export const IndexLayout = () => <Slot />;
