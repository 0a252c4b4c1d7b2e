import { useEffect, useEffectEvent } from 'react';
import { type TabBarSettings, type TabRoute, useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';

interface Options {
  route: TabRoute;
  onPress: () => void;
  enabled?: boolean;
}

type Override = Pick<TabBarSettings, 'setOnPressOverrides'> & { route: TabRoute; press: () => void };

/** Oldest first: of two screens that take over one tab's press the later has it, and gives it back when it closes. */
const installed = new Set<Override>();

/** Takes over what a press on the screen's own, already focused tab does. */
export function useOverrideTabBar({ route, onPress, enabled = true }: Options) {
  const { setOnPressOverrides } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!enabled) return;
    const override: Override = { setOnPressOverrides, route, press: () => press() };
    const publish = () => {
      // The tabs can be open more than once: only screens in the same ones count.
      const ofTheseTabs = [...installed].filter((other) => other.setOnPressOverrides === setOnPressOverrides);
      setOnPressOverrides(Object.fromEntries(ofTheseTabs.map(({ route, press }) => [route, press])));
    };
    installed.add(override);
    publish();
    return () => {
      installed.delete(override);
      publish();
    };
  }, [route, enabled, setOnPressOverrides]);
}
