import { AuthTakeover } from '@/features/sign-in/AuthTakeover';
import { useMainRoute } from '@/services/navigation/useMainRoute';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useSession } from '@/services/session/SessionContext';
import { useGroupSearchParams } from '@/shell/navigation/params/organizer';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

const routes = ['index', 'add-bank-account', '[payoutMethodId]'];
const routeOptions = { index: stackOptions.noAnimation };

/** The pages about an organization's money. They need an account. */
export function FinanceLayout() {
  const { auth, isLoading, isTicketScannerSession } = useSession();
  if (isLoading) return null;
  if (!auth || isTicketScannerSession) return <UnauthedFinance />;
  return <StackNavigator routes={routes} routeOptions={routeOptions} />;
}

function UnauthedFinance() {
  const router = useSafeRouter();
  const { mainRoute } = useMainRoute();
  const { groupId } = useGroupSearchParams();
  return (
    <AuthTakeover.UnauthedPage
      cancelButton={{ title: 'Browse events', onPress: () => router.replace(mainRoute) }}
      redirect={{ pathname: '/groups/[groupId]/finance', params: { groupId } }}
    />
  );
}
