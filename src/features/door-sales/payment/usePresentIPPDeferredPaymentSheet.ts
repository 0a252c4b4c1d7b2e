import { getPaymentSheetLook } from '@/features/checkout/getPaymentSheetLook';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import type { DeferredSheetRequest } from '@/platform/payments/paymentSheet';
import { useDeferredPaymentSheet } from '@/platform/payments/payments';
import { explainFailure } from '@/services/api/errors';

type Card = { paymentMethodId: string; shouldSavePaymentMethod: boolean };

interface Request extends Pick<DeferredSheetRequest, 'mode'> {
  merchantDisplayName: string;
  palette: EventPagePalette;
  createAndConfirmPaymentIntent: (card: Card) => ReturnType<DeferredSheetRequest['confirm']>;
}

export const failed = (message: string) => ({ error: { code: 'Failed', message } }) as const;

/** Lets a seller type the buyer's card. The returned promise ends with the sheet, and tells how. */
export function usePresentIPPDeferredPaymentSheet({ onPaymentComplete }: { onPaymentComplete: () => void }) {
  const present = useDeferredPaymentSheet();

  async function presentPaymentSheet({ merchantDisplayName, palette, mode, createAndConfirmPaymentIntent }: Request) {
    const end = await present({
      merchantName: `${merchantDisplayName} (via Vexo)`,
      look: { ...getPaymentSheetLook(palette), isLight: false },
      mode,
      async confirm(paymentMethodId, shouldSavePaymentMethod) {
        if (!paymentMethodId) return failed('Missing payment method id');
        return createAndConfirmPaymentIntent({ paymentMethodId, shouldSavePaymentMethod }).catch((error) =>
          failed(error?.message ? explainFailure(error) : 'Failed to create and confirm PaymentIntent'),
        );
      },
    });
    if (end.outcome === 'paid') onPaymentComplete();
    return end;
  }

  return { presentPaymentSheet };
}
