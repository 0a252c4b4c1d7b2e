import { type ComponentType, useLayoutEffect, useRef } from 'react';
import { useAnimatedPager } from './useAnimatedPager';

export interface TabSwitcherTab {
  key: string;
  /** The tab's name in the header. */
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
  const pager = useAnimatedPager(initialTabIndex);
  useStayOnTab(tabs, pager);
  return { tabs, initialTabIndex, ...pager };
}

/**
 * The pager knows its page by number, and that is another tab's once a tab before it has come or gone. Where the shown
 * one has gone itself, the one before it follows: after a claim that is where the new ticket is.
 */
function useStayOnTab(tabs: Options['tabs'], { pagerRef, scrollX }: ReturnType<typeof useAnimatedPager>) {
  const tabsBefore = useRef(tabs);
  useLayoutEffect(() => {
    const page = Math.round(scrollX.get());
    const shown = tabsBefore.current[page]?.key;
    tabsBefore.current = tabs;
    const samePage = tabs.findIndex(({ key }) => key === shown);
    const newPage = samePage === -1 ? Math.max(page - 1, 0) : samePage;
    if (newPage === page) return;
    scrollX.set(newPage);
    // On a phone a command can reach the pager before its new pages do.
    requestAnimationFrame(() => pagerRef.current?.setPageWithoutAnimation(newPage));
  }, [tabs, pagerRef, scrollX]);
}

export type TabSwitcherState = ReturnType<typeof useAnimatedTabSwitcher>;
