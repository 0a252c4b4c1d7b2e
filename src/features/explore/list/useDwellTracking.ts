import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTrackUserEventContext } from '@/services/telemetry/useTrackUserEventContext';
import { isOnEventPage } from '@/shell/navigation/isOnEventPage';

type View = { eventId: string; timeViewedAt: number };

/** Tells the recommendations for how long each card of a list has been looked at. */
export function useDwellTracking({ eventId, isActiveTab }: { eventId?: string; isActiveTab: boolean }) {
  const { trackUserEventContext } = useTrackUserEventContext();
  const path = usePathname();
  const isEventOpen = isOnEventPage(path);
  const view = useRef<View>(undefined);

  function restart() {
    view.current = eventId && isActiveTab && !isEventOpen ? { eventId, timeViewedAt: Date.now() } : undefined;
  }

  const turn = useEffectEvent(() => {
    // Cards that a new filter takes away were not swiped past.
    if (view.current && eventId) trackUserEventContext({ ...view.current, eventType: 'viewed_explore_card' });
    restart();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them ends a look
  useEffect(() => turn(), [eventId, isActiveTab, isEventOpen]);

  // The time on another screen is not the card's.
  const restartOnScreen = useEffectEvent(restart);
  // biome-ignore lint/correctness/useExhaustiveDependencies: on every way there and back
  useEffect(() => restartOnScreen(), [path]);
}
