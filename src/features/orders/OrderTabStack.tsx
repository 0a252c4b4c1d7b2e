import { RequireAccount } from '@/features/order-look/RequireAccount';
import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { StackNavigator } from '@/shell/navigation/StackNavigator';

const routes = ['orders/index'];

/** The tab of a person's own tickets. Door staff have none. */
export function OrderTabStack() {
  useFeatureFlagFocusListener({});
  return (
    <RequireAccount>
      <StackNavigator routes={routes} />
    </RequireAccount>
  );
}
