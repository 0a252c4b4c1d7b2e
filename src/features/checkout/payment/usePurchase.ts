import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { happened } from '@/services/api/happened';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackAppsflyerPurchase } from '@/services/telemetry/useTrackAppsflyerPurchase';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { haptic } from '@/ui/foundation/press/haptics';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { type CheckoutSummary, withoutAnswers } from '../cart/records';
import { useCreateFreeOrder } from '../cart/useCreateFreeOrder';
import { useUpdateCartWithPaymentIntent } from '../useUpdateCartWithPaymentIntent';
import { usePresentPaymentSheet } from './usePresentPaymentSheet';

interface Purchase {
  cartId: string;
  summary?: CheckoutSummary;
  eventUrl: string;
  isUsingShortLink: boolean;
  onPurchaseComplete: () => void;
}

/** Turns a cart into an order: at once when it is free, else through the payment sheet. */
export function usePurchase({ cartId, summary, eventUrl, isUsingShortLink, onPurchaseComplete }: Purchase) {
  const { palette, eventId } = useEventPageContext();
  const { showToast, showFailure } = useToast();
  const trackAppsflyerPurchase = useTrackAppsflyerPurchase();
  const { trackOrderCreated } = useTrackRudderStackEvent();
  const { trackEvent } = useMixpanel();
  const { isRunning, run } = useOneAtATime();
  const isOpen = useIsMounted();

  const trackOrder = () => {
    if (!summary) return;
    const { total, currency } = summary.cartInfo;
    void trackAppsflyerPurchase(withoutAnswers(summary));
    void trackOrderCreated(total, {
      params: { eventId, isRSVPEvent: false, ...(total && { currencyCode: currency }) },
    });
  };

  const { create: createFreeOrder, isLoading: isOrdering } = useCreateFreeOrder(() => {
    haptic('success');
    trackOrder();
    onPurchaseComplete();
  });

  const { mutateAsync: setUpPayment } = useUpdateCartWithPaymentIntent({
    onError(error) {
      showFailure(error, 'Error checking out');
      // The server may refuse because the price has changed. The new one is read, as nobody pays a price unseen.
      void happened('cartChanged', { cartId });
    },
  });

  const { presentPaymentSheet } = usePresentPaymentSheet({
    onSuccess: trackOrder,
    onComplete: onPurchaseComplete,
  });

  const pay = async () => {
    const payment = await setUpPayment({ cartId }).catch(() => null); // a toast has told of the failure
    // Who pays has to see the price, so no payment sheet opens over another page.
    if (!payment || !isOpen()) return;
    if (payment.customerId) return presentPaymentSheet({ ...payment, palette, eventUrl, isUsingShortLink });
    showToast({
      type: 'error',
      title: 'There was an error checking out',
      subtitle: 'Missing Stripe customer id',
    });
  };

  return {
    purchase() {
      void trackEvent({ eventName: 'Mobile-  Purchase Tickets Clicked-  Event Page Checkout' });
      void run(summary?.cartInfo.total === 0 ? () => createFreeOrder({ cartId }) : pay);
    },
    isPurchasing: isRunning || isOrdering,
  };
}
