import type { BottomTabNavigationOptions } from 'expo-router/js-tabs';

export const DefaultTabBarOptions = { headerShown: false, lazy: true } satisfies BottomTabNavigationOptions;

export const tabOptions = {
  hidden: { ...DefaultTabBarOptions, tabBarIcon: () => null, tabBarButton: () => null },
} satisfies Record<string, BottomTabNavigationOptions>;
