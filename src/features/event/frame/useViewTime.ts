import { useEffect, useEffectEvent, useRef } from 'react';
import { useTrackUserEventContext } from '@/services/telemetry/useTrackUserEventContext';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';

/** Reports, when the page closes, for how long it was last looked at. */
export function useViewTime(eventId: string) {
  const timeViewedAt = useRef(0);
  const { trackUserEventContext } = useTrackUserEventContext();

  useAppHasEnteredFromBackground({
    onEntered: () => {
      timeViewedAt.current = Date.now();
    },
  });

  const report = useEffectEvent(() => {
    if (!eventId) return;
    trackUserEventContext({ eventId, timeViewedAt: timeViewedAt.current, eventType: 'viewed_event_page' });
  });
  useEffect(() => () => report(), []);
}
