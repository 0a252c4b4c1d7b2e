import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs when the page goes on to show another event. The first event doesn't count, nor one that still loads. */
export function useOnOtherEvent(eventId: string, leave: () => void) {
  const lastEventId = useRef(eventId);
  const onOther = useEffectEvent(leave);
  useEffect(() => {
    if (!eventId) return;
    if (lastEventId.current && lastEventId.current !== eventId) onOther();
    lastEventId.current = eventId;
  }, [eventId]);
}
