import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useSession } from '@/services/session/SessionContext';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { UnauthedOrders } from './page/UnauthedOrders';

const routes = ['orders/index'];

/** The tab of a person's own tickets. Door staff have none. */
export function OrderTabStack() {
  useFeatureFlagFocusListener({});
  const { isAccountSession, isLoading } = useSession();
  if (isLoading) return null;
  return isAccountSession ? <StackNavigator routes={routes} /> : <UnauthedOrders />;
}
