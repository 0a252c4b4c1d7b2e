import { createContext, type Dispatch, type SetStateAction, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_TAB_BAR_HEIGHT, normalize } from '../tokens/measures';
import { bottomMarginForNavigationBar } from './SafeArea';
import { useDimensions } from './useDimensions';

export type TabRoute = '(homeTab)' | '(exploreTab)' | '(orgTab)' | '(ordersTab)' | '(userTab)';

/** What a press on an already focused tab does instead of the navigator's own answer. */
export type TabBarOverrides = Partial<Record<TabRoute, () => void>>;

export type TabBarSettings = {
  /** The bar's measured height. */
  height: number;
  onPressOverrides: TabBarOverrides;
  setOnPressOverrides: Dispatch<SetStateAction<TabBarOverrides>>;
};

/** The bar's height until it has been measured. */
export const initialTabBarHeight = normalize(DEFAULT_TAB_BAR_HEIGHT);

export const TabBarSettingsContext = createContext<TabBarSettings | null>(null);

const outsideTabs: TabBarSettings = { height: 0, onPressOverrides: {}, setOnPressOverrides: () => {} };

export function useTabBarSettings({ throwIfNotInTabBarRoute = true } = {}): TabBarSettings {
  const settings = useContext(TabBarSettingsContext);
  if (!settings && throwIfNotInTabBarRoute) {
    throw new Error('useTabBarSettings must be used within a TabBarSettingsProvider');
  }
  return settings ?? outsideTabs;
}

/** The window without the tab bar. */
export function useTabBarAwareDimensions() {
  const { width, height } = useDimensions();
  return { width, height: height - useTabBarSettings().height };
}

/** How much of a page's foot lies under the tab bar. The page itself ends above the phone's edge. */
export function useTabBarOverlap() {
  const { height } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  return Math.max(0, height - useSafeAreaInsets().bottom - bottomMarginForNavigationBar);
}
