import type { ComponentType } from 'react';
import { useAnimatedPager } from './useAnimatedPager';

export interface TabSwitcherTab {
  key: string;
  /** Its name in the header. */
  header: string;
  TabComponent: ComponentType;
}

interface Options {
  tabs: readonly TabSwitcherTab[];
  /** The key of the tab to begin with, else the first. */
  initialTab?: string;
}

/** Ties an `AnimatedTabSwitcher` to its header: spread the result into both. */
export function useAnimatedTabSwitcher({ tabs, initialTab }: Options) {
  const initialTabIndex = Math.max(
    tabs.findIndex(({ key }) => key === initialTab),
    0,
  );
  return { tabs, initialTabIndex, ...useAnimatedPager(initialTabIndex) };
}

export type TabSwitcherState = ReturnType<typeof useAnimatedTabSwitcher>;
