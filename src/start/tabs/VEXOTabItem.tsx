import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { StyleSheet } from 'react-native';
import { useSession } from '@/services/session/SessionContext';
import { type TabRoute, useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';
import { mayPressAgain } from '@/ui/foundation/press/countsAsPress';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { TabBarIcon } from './TabBarIcon';

const labels: Record<string, string> = {
  '(homeTab)': 'Home',
  '(exploreTab)': 'Explore',
  '(orgTab)': 'Organize',
  '(ordersTab)': 'Tickets',
  '(userTab)': 'Profile',
};

function useTabBarOverrides({ route, isFocused }: { route: string; isFocused: boolean }) {
  const { onPressOverrides } = useTabBarSettings();
  return isFocused ? onPressOverrides[route as TabRoute] : undefined;
}

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'> & {
  route: BottomTabBarProps['state']['routes'][number];
  showCreateTab: boolean;
};

export function VEXOTabItem({ state, navigation, route, showCreateTab }: Props) {
  const isSignedIn = useSession().auth !== null;
  const isFocused = state.routes[state.index]?.name === route.name;
  const override = useTabBarOverrides({ route: route.name, isFocused });

  const select = () => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name, {});
  };

  const press = () => {
    // Who presses twice gets to the tab's top. A visitor's second tap would land on the sign-in that has come.
    if (isSignedIn) mayPressAgain();
    (override ?? select)();
  };

  return (
    <Pressable role="tab" aria-label={labels[route.name]} aria-selected={isFocused} onPress={press} style={styles.item}>
      <TabBarIcon page={route.name} isActive={isFocused} showCreateTab={showCreateTab} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
