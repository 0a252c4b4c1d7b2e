import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { settings } from '@/platform/device/settings';
import type { PaymentResult } from '@/platform/payments/paymentSheet';
import { usePaymentSheet } from '@/platform/payments/payments';
import { isRefusal } from '@/services/api/errors';
import { trpcClient } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { PaymentIntentInfo } from '../cart/records';
import { getPaymentSheetLook } from '../getPaymentSheetLook';

type Request = PaymentIntentInfo & { palette: EventPagePalette; eventUrl: string; isUsingShortLink: boolean };

interface Callbacks {
  /** Called when the money has moved. */
  onSuccess?: () => void;
  /** Called when there may be an order, or a request to the organizer: the server knows. */
  onComplete?: () => void;
}

/** A payment sheet that was broken off may have taken the money. Without asking the server, people would pay twice. */
async function askServer(cartId: string, brokenOff: PaymentResult): Promise<PaymentResult> {
  try {
    const order = await trpcClient.checkout.getOrderByCartId.query({ cartId });
    return { outcome: typeof order === 'object' && 'orderInfo' in order ? 'paid' : 'unsure' };
  } catch (error) {
    return isRefusal(error) || brokenOff.outcome === 'unopened' ? brokenOff : { outcome: 'unsure' };
  }
}

/** Lets people pay in the event's look. The returned promise ends with the sheet. */
export function usePresentPaymentSheet({ onSuccess, onComplete }: Callbacks) {
  const present = usePaymentSheet();
  const { showToast, hideErrorToast } = useToast();

  async function presentPaymentSheet({ palette, eventUrl, isUsingShortLink, cartId, ...payment }: Request) {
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
    if (result.outcome === 'paid') onSuccess?.();
    onComplete?.();
  }

  return { presentPaymentSheet };
}
