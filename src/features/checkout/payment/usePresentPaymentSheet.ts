import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { settings } from '@/platform/device/settings';
import type { PaymentResult, PaymentSheetLook } from '@/platform/payments/paymentSheet';
import { usePaymentSheet } from '@/platform/payments/payments';
import { isRefusal } from '@/services/api/errors';
import { trpcClient } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { DEFAULT_BUTTON_BORDER_RADIUS } from '@/ui/foundation/press/legacyButtonStyles';
import { toHex } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { PaymentIntentInfo } from '../cart/records';

type Request = PaymentIntentInfo & { palette: EventPagePalette; eventUrl: string; isUsingShortLink: boolean };

interface Callbacks {
  /** The money has moved. */
  onSuccess?: () => void;
  /** There may be an order, or a request to the organizer: the server knows. */
  onComplete?: () => void;
}

const sheetLook = (palette: EventPagePalette): PaymentSheetLook => ({
  isLight: palette.lightMode,
  cornerRadius: DEFAULT_BUTTON_BORDER_RADIUS,
  colors: {
    primary: toHex(palette.primary),
    background: toHex(palette.backgroundPrimary),
    componentBackground: toHex(palette.backgroundLight),
    primaryText: toHex(palette.invertedTextColor),
    secondaryText: toHex(palette.textTertiary),
    error: toHex(Colors.error),
    buttonBackground: toHex(palette.button.backgroundActivePrimary),
    buttonText: toHex(palette.button.textActivePrimary),
  },
});

/** A sheet that was broken off may have taken the money, and whoever goes back to the tickets then pays again. */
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
      look: sheetLook(palette),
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
