import { useNavigation, useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { usePublicEventPageSearchParams } from '@/shell/navigation/params/event/usePublicEventPageSearchParams';
import { useIsMounted } from '@/shell/page/useIsMounted';

/**
 * The cart that is being checked out stands in the page's address, so that a reload finds it again. It is written to
 * the page's own route, also when another screen has come to lie on top.
 */
export function useCartInRoute() {
  const { cartId = '' } = usePublicEventPageSearchParams();
  const navigation = useNavigation<{ setParams: (params: { cartId?: string }) => void }>();
  const router = useNavigationContainerRef();
  const isPageOpen = useIsMounted();
  const setCartId = (cartId?: string) => navigation.setParams({ cartId });

  return {
    cartId,
    setCartId,
    /** A browser's Back shows the page as it was when the next screen opened, so the cart leaves the address first. */
    leaveCart(openNextScreen: () => void) {
      if (!isPageOpen()) return openNextScreen();
      const stop = router.addListener('state', () => {
        stop();
        setTimeout(openNextScreen); // the browser writes the address in between
      });
      setCartId(undefined);
    },
  };
}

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
