import { useEffect, useEffectEvent } from 'react';
import { type TabRoute, useTabBarSettings } from '@/ui/foundation/layout/TabBarSettings';

interface Options {
  route: TabRoute;
  onPress: () => void;
  enabled?: boolean;
}

/** Takes over what a press on the screen's own, already focused tab does. */
export function useOverrideTabBar({ route, onPress, enabled = true }: Options) {
  const { setOnPressOverrides } = useTabBarSettings({ throwIfNotInTabBarRoute: false });
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!enabled) return;
    setOnPressOverrides((all) => ({ ...all, [route]: () => press() }));
    return () => setOnPressOverrides(({ [route]: _, ...others }) => others);
  }, [route, enabled, setOnPressOverrides]);
}
