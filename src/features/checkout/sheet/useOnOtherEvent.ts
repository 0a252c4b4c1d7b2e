import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs when the page goes on to show another event. Its first one is not another, nor is the one that still loads. */
export function useOnOtherEvent(eventId: string, leave: () => void) {
  const lastEventId = useRef(eventId);
  const onOther = useEffectEvent(leave);
  useEffect(() => {
    if (!eventId) return;
    if (lastEventId.current && lastEventId.current !== eventId) onOther();
    lastEventId.current = eventId;
  }, [eventId]);
}
