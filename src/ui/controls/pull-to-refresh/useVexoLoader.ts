import { useState } from 'react';
import { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { retryFailedReads } from '@/services/api/queryClient';
import { useReload } from '@/ui/foundation/lists/listRules';
import { haptic } from '@/ui/foundation/press/haptics';

export const MIN_DRAG_OFFSET = 85;
const MAX_DRAG_OFFSET = 170;
const LOADER_TRANSLATE_Y_DIVIDER = 6;

export type VexoLoaderState = ReturnType<typeof useVexoLoader>;

/** Pull to refresh for a list without the system's control. A `PullFrame` around the list feeds it. */
export function useVexoLoader(refresh: () => Promise<unknown>) {
  const offsetY = useSharedValue(0);
  const isAtTop = useSharedValue(true);
  const reload = useReload(refresh);
  const [refreshes, setRefreshes] = useState(0);
  const enabled = refreshes > 0;
  const prepared = useDerivedValue(() => offsetY.get() > MIN_DRAG_OFFSET);
  const progress = useDerivedValue(() => Math.min(offsetY.get() / MIN_DRAG_OFFSET, 1));

  const loaderAnimatedStyle = useAnimatedStyle(() => ({
    opacity: enabled ? 1 : progress.get(),
    transform: [{ translateY: offsetY.get() / LOADER_TRANSLATE_Y_DIVIDER }],
  }));

  /** Takes the list's offset: only what lies above its top is a pull. */
  function onScroll(contentOffset: number) {
    const before = offsetY.get();
    const pull = Math.min(Math.max(-contentOffset, 0), MAX_DRAG_OFFSET);
    isAtTop.set(contentOffset < 1);
    offsetY.set(pull);
    if (before > 0 && before <= MIN_DRAG_OFFSET && pull > MIN_DRAG_OFFSET) haptic('light');
  }

  function onScrollEndDrag() {
    if (offsetY.get() <= MIN_DRAG_OFFSET) return;
    setRefreshes((count) => count + 1);
    void Promise.all([reload(), retryFailedReads()]).finally(() => setRefreshes((count) => count - 1));
  }

  return { onScroll, onScrollEndDrag, loaderAnimatedStyle, prepared, enabled, progress, isAtTop };
}
