import { Tabs, useSegments } from 'expo-router';
import type { BottomTabNavigationOptions } from 'expo-router/js-tabs';
import { type ReactElement, useEffect, useState } from 'react';
import { useGetAllGroups } from '@/services/api/data/useGetAllGroups';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { isPinAuth, useSession } from '@/services/session/SessionContext';
import {
  initialTabBarHeight,
  type TabBarOverrides,
  TabBarSettingsContext,
} from '@/ui/foundation/layout/TabBarSettings';
import { useComponentSize } from '@/ui/foundation/layout/useComponentSize';
import { InertWhenCovered } from '@/ui/foundation/overlays/readerLayers';
import { VEXOTabBar } from './VEXOTabBar';
import { isTabBarShown } from './visibility';

/** The five tabs under the app's own tab bar. */
export function Layout() {
  const { auth, isTicketScannerSession } = useSession();
  const segments = useSegments();
  const groups = useGetAllGroups(undefined, { enabled: auth !== null });
  const { size, onLayout } = useComponentSize();
  const [onPressOverrides, setOnPressOverrides] = useState<TabBarOverrides>({});
  useKeepDoorStaffAtTheirEvent();

  const session = auth ? (isTicketScannerSession ? 'scanner' : 'account') : 'none';
  const isShown = isTabBarShown(session, segments);
  const showCreateTab = !auth || (groups.isSuccess && !groups.data.groups.length);
  const height = size?.height ?? initialTabBarHeight;

  return (
    <TabBarSettingsContext value={{ height, onPressOverrides, setOnPressOverrides }}>
      <Tabs
        backBehavior={isTicketScannerSession ? 'none' : undefined}
        screenOptions={isShown ? DefaultTabBarOptions : tabOptions.hidden}
        screenLayout={screenLayout}
        tabBar={(props) => (
          <VEXOTabBar {...props} isHidden={!isShown} showCreateTab={showCreateTab} onLayout={onLayout} />
        )}
      >
        <Tabs.Screen name="(homeTab)" />
        <Tabs.Screen name="(exploreTab)" />
        <Tabs.Screen name="(orgTab)" options={{ lazy: auth !== null }} />
        <Tabs.Screen name="(ordersTab)" />
        <Tabs.Screen name="(userTab)" />
      </Tabs>
    </TabBarSettingsContext>
  );
}

const screenLayout = ({ children }: { children: ReactElement }) => (
  <>
    <InertWhenCovered />
    {children}
  </>
);

const DefaultTabBarOptions = { headerShown: false, lazy: true } satisfies BottomTabNavigationOptions;

const tabOptions = {
  hidden: { ...DefaultTabBarOptions, tabBarIcon: () => null, tabBarButton: () => null },
} satisfies Record<string, BottomTabNavigationOptions>;

/** Door staff have no tab bar: on any other page of the tabs, where Back or a link can lead, they would be stuck. */
function useKeepDoorStaffAtTheirEvent() {
  const { auth } = useSession();
  const { replace } = useSafeRouter();
  const segments: string[] = useSegments();
  const { groupId, eventId } = isPinAuth(auth) ? auth : { groupId: '', eventId: '' };
  const isAstray = !!eventId && segments.includes('(tabs)') && !segments.includes('[eventId]');

  useEffect(() => {
    if (isAstray) replace({ pathname: '/groups/[groupId]/event/[eventId]', params: { groupId, eventId } });
  }, [isAstray, replace, groupId, eventId]);
}
