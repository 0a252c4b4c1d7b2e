import { useFeatureFlagFocusListener } from '@/services/flags/useFeatureFlagFocusListener';
import { useSafeEventGroupSearchParams } from '@/shell/navigation/params/organizer';
import { StackNavigator } from '@/shell/navigation/StackNavigator';
import { stackOptions } from '@/shell/navigation/stackOptions';

// A swipe over a row of the list must not end a sale.
const routeOptions = {
  'checkout/index': { ...stackOptions.noHeader, gestureEnabled: false, fullScreenGestureEnabled: false },
};

export function TapToPayStack() {
  useFeatureFlagFocusListener(useSafeEventGroupSearchParams());
  return <StackNavigator routes={['checkout/index']} routeOptions={routeOptions} />;
}
