import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import type { PaymentSheetLook } from '@/platform/payments/paymentSheet';
import { DEFAULT_BUTTON_BORDER_RADIUS } from '@/ui/foundation/press/legacyButtonStyles';
import { toHex } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';

export const getPaymentSheetLook = (palette: EventPagePalette): PaymentSheetLook => ({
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
