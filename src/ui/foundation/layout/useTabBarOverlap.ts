import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { bottomMarginForNavigationBar } from './SafeArea';
import { useTabBarSettings } from './TabBarSettings';

/** How much of a page's foot lies under the tab bar. The page itself ends above the phone's edge. */
export function useTabBarOverlap() {
  const { height } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  return Math.max(0, height - useSafeAreaInsets().bottom - bottomMarginForNavigationBar);
}
