import { useEffect, useEffectEvent } from 'react';
import { type TabRoute, useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';

interface Options {
  route: TabRoute;
  onPress: () => void;
  enabled?: boolean;
}

/** Oldest first. Of two screens of one tab the later has the press, and gives it back when it closes. */
const installed = new Set<[TabRoute, () => void]>();

/** Takes over what a press on the screen's own, already focused tab does. */
export function useOverrideTabBar({ route, onPress, enabled = true }: Options) {
  const { setOnPressOverrides } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!enabled) return;
    const override: [TabRoute, () => void] = [route, () => press()];
    const publish = () => setOnPressOverrides(Object.fromEntries(installed));
    installed.add(override);
    publish();
    return () => {
      installed.delete(override);
      publish();
    };
  }, [route, enabled, setOnPressOverrides]);
}
