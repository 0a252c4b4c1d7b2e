import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTrackUserEventContext } from '@/services/telemetry/useTrackUserEventContext';
import { isOnEventPage } from '@/shell/navigation/isOnEventPage';

type Look = { eventId: string; timeViewedAt: number };

/** Tells the recommendations for how long a card was looked at, when another card, tab or its event takes its place. */
export function useDwellTracking({ eventId, isActiveTab }: { eventId?: string; isActiveTab: boolean }) {
  const { trackUserEventContext } = useTrackUserEventContext();
  const path = usePathname();
  const look = useRef<Look>(undefined);
  const report = useEffectEvent((ended: Look) => trackUserEventContext({ ...ended, eventType: 'viewed_explore_card' }));

  useEffect(() => {
    const isOnExplore = path === '/explore';
    if (look.current && (isOnExplore || isOnEventPage(path))) report(look.current);
    look.current = eventId && isActiveTab && isOnExplore ? { eventId, timeViewedAt: Date.now() } : undefined;
  }, [eventId, isActiveTab, path]);
}
