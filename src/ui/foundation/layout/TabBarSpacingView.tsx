import { View } from 'react-native';
import { bottomMarginForNavigationBar } from './SafeArea';
import { useTabBarSettings } from './TabBarSettings';

/** Stands at the end of what scrolls, so that its last line can rise above the tab bar. */
export function TabBarSpacingView() {
  const { height } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  return <View style={{ height, marginBottom: bottomMarginForNavigationBar }} />;
}
