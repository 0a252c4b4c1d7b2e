import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { settings } from '@/platform/device/settings';
import type { PaymentResult } from '@/platform/payments/paymentSheet';
import { usePaymentSheet } from '@/platform/payments/payments';
import { isRefusal } from '@/services/api/errors';
import { happened } from '@/services/api/happened';
import { keepsOurRules } from '@/services/api/transport';
import { trpcClient } from '@/services/api/trpc';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useTrackAppsflyerPurchase } from '@/services/telemetry/useTrackAppsflyerPurchase';
import { useTrackRudderStackEvent } from '@/services/telemetry/useTrackRudderStackEvent';
import { useIsMounted } from '@/shell/page/useIsMounted';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import { type CheckoutSummary, type PaymentIntentInfo, useUpdateCartWithPaymentIntent, withoutAnswers } from '../cart';
import { getPaymentSheetLook } from '../getPaymentSheetLook';
import { useCreateFreeOrder } from './useCreateFreeOrder';

interface Purchase {
  cartId: string;
  summary?: CheckoutSummary;
  eventUrl: string;
  isUsingShortLink: boolean;
  onPurchaseComplete: (how?: { isPaid: boolean }) => void;
}

/** Turns a cart into an order: at once when it is free, else through the payment sheet. */
export function usePurchase({ cartId, summary, eventUrl, isUsingShortLink, onPurchaseComplete }: Purchase) {
  const { eventId } = useEventPageContext();
  const { showToast, showFailure } = useToast();
  const trackAppsflyerPurchase = useTrackAppsflyerPurchase();
  const { trackOrderCreated } = useTrackRudderStackEvent();
  const { trackEvent } = useMixpanel();
  const { isRunning, run } = useOneAtATime();
  const isOpen = useIsMounted();

  const { create: createFreeOrder, isLoading: isOrdering } = useCreateFreeOrder({
    isRSVPEvent: false,
    onOrdered() {
      void trackAppsflyerPurchase(summary && withoutAnswers(summary));
      onPurchaseComplete();
    },
  });

  const { mutateAsync: setUpPayment } = useUpdateCartWithPaymentIntent({
    onError(error) {
      showFailure(error, 'Error checking out');
      // The server may refuse because the price has changed. The new one is read, as nobody pays a price unseen.
      void happened('cartChanged', { cartId });
    },
  });

  const { presentPaymentSheet } = usePresentPaymentSheet({
    onSuccess() {
      if (!summary) return;
      const { total, currency: currencyCode } = summary.cartInfo;
      void trackAppsflyerPurchase(withoutAnswers(summary));
      void trackOrderCreated(total, { params: { eventId, isRSVPEvent: false, currencyCode } });
    },
    // The payment sheet outlasts the page, and who pays in it then gets the receipt all the same.
    onComplete: () => onPurchaseComplete({ isPaid: true }),
  });

  const pay = async () => {
    const payment = await setUpPayment({ cartId }).catch(() => null); // a toast has told of the failure
    // Who pays has to see the price, so no payment sheet opens over another page.
    if (!payment || !isOpen()) return;
    if (payment.customerId) return presentPaymentSheet({ ...payment, eventUrl, isUsingShortLink });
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

type Request = PaymentIntentInfo & { eventUrl: string; isUsingShortLink: boolean };

interface Callbacks {
  /** Called when the money has moved. */
  onSuccess: () => void;
  /** Called when there may be an order, or a request to the organizer: the server knows. */
  onComplete: () => void;
}

/** Lets people pay in the event's look. The returned promise ends with the sheet. */
function usePresentPaymentSheet({ onSuccess, onComplete }: Callbacks) {
  const { palette } = useEventPageContext();
  const present = usePaymentSheet();
  const { showToast, hideErrorToast } = useToast();

  async function presentPaymentSheet({ eventUrl, isUsingShortLink, cartId, ...payment }: Request) {
    const end = await present({
      merchantName: `${payment.merchantDisplayName} (via Vexo)`,
      countryCode: payment.countryCode,
      customerId: payment.customerId,
      ephemeralKeySecret: payment.ephemeralKeySecret,
      clientSecret: payment.paymentIntentClientSecret,
      returnUrl: `${settings.urlScheme}://receipt/${cartId}?eventUrl=${eventUrl}&isUsingShortLink=${isUsingShortLink}`,
      look: getPaymentSheetLook(palette),
    });
    const result = 'message' in end ? await askServer(cartId, end) : end;
    if (result.outcome === 'cancelled') return;
    if (result.outcome === 'failed' || result.outcome === 'unopened') {
      showToast({ type: 'error', title: 'Error checking out', subtitle: result.message });
      return;
    }
    hideErrorToast();
    if (result.outcome === 'paid') onSuccess();
    onComplete();
  }

  return { presentPaymentSheet };
}

/** A payment sheet that was broken off may have taken the money. Without asking the server, people would pay twice. */
async function askServer(cartId: string, brokenOff: PaymentResult): Promise<PaymentResult> {
  try {
    const order = await trpcClient.checkout.getOrderByCartId.query({ cartId });
    if (typeof order === 'object') return { outcome: 'orderInfo' in order ? 'paid' : 'unsure' };
    // Another server gives a text for a cart that nobody has paid, too.
    return keepsOurRules() ? { outcome: 'unsure' } : brokenOff;
  } catch (error) {
    return isRefusal(error) || brokenOff.outcome === 'unopened' ? brokenOff : { outcome: 'unsure' };
  }
}
