import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useSession } from '@/services/session/SessionContext';
import { useSafeEventGroupSearchParams } from '@/shell/navigation/params/organizer/useSafeEventGroupSearchParams';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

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
  useFeatureFlagFocusListener(useSafeEventGroupSearchParams());
  const { isTicketScannerSession } = useSession();

  const routeOptions = {
    '(index)': { ...noAnimation, gestureEnabled: false },
    finance: noHeader,
    'event/[eventId]': { ...noHeader, ...(isTicketScannerSession && noAnimation) },
  };
  return <StackNavigator routes={routes} routeOptions={routeOptions} />;
}
