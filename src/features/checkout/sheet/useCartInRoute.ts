import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { usePublicEventPageSearchParams } from '@/shell/navigation/usePublicEventPageSearchParams';

/**
 * The cart that is being checked out stands in the page's address, so that a reload finds it again. It is written to
 * the page's own route, also when another screen has come to lie on top.
 */
export function useCartInRoute() {
  const { cartId = '' } = usePublicEventPageSearchParams();
  const navigation = useNavigation<{ setParams: (params: { cartId: string }) => void }>();
  return { cartId, setCartId: (cartId: string) => navigation.setParams({ cartId }) };
}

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
