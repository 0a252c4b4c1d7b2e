import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import type { PaymentSheetLook } from '@/platform/paymentSheet';
import { usePaymentSheet } from '@/platform/payments';
import { settings } from '@/platform/settings';
import type { RouterOutputs } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { toHex } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

type PaymentIntentInfo = RouterOutputs['checkout']['updateCartWithPaymentIntent'];
type Request = PaymentIntentInfo & { palette: EventPagePalette; eventUrl: string; isUsingShortLink: boolean };

interface Callbacks {
  /** The money has moved. */
  onSuccess?: () => void;
  /** There may be an order, or a request to the organizer: the server knows. */
  onComplete?: () => void;
}

const BUTTON_RADIUS = 10;

const sheetLook = (palette: EventPagePalette): PaymentSheetLook => ({
  isLight: palette.lightMode,
  cornerRadius: BUTTON_RADIUS,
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

/** Lets people pay in the event's look. The returned promise ends with the sheet. */
export function usePresentPaymentSheet({ onSuccess, onComplete }: Callbacks) {
  const present = usePaymentSheet();
  const { showToast } = useToast();

  async function presentPaymentSheet({ palette, eventUrl, isUsingShortLink, cartId, ...payment }: Request) {
    const result = await present({
      merchantName: `${payment.merchantDisplayName} (via Vexo)`,
      countryCode: payment.countryCode,
      customerId: payment.customerId,
      ephemeralKeySecret: payment.ephemeralKeySecret,
      clientSecret: payment.paymentIntentClientSecret,
      returnUrl: `${settings.urlScheme}://receipt/${cartId}?eventUrl=${eventUrl}&isUsingShortLink=${isUsingShortLink}`,
      look: sheetLook(palette),
    });
    if (result.outcome === 'cancelled') return;
    if (result.outcome === 'failed') {
      showToast({ type: 'error', title: 'Error checking out', subtitle: result.message });
      return;
    }
    if (result.outcome === 'paid') onSuccess?.();
    onComplete?.();
  }

  return { presentPaymentSheet };
}
