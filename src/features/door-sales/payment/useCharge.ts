import { useRef, useState } from 'react';
import { type CheckoutSummary, useUpdateCartWithPaymentIntent } from '@/features/checkout/cart';
import type { EventPagePalette } from '@/features/event-look/getEventPagePalette';
import { READER_CANCELLED, READER_NOT_CONNECTED } from '@/platform/payments/cardReaderTypes';
import { DOOR_CALL } from '@/services/api/doorCalls';
import { getErrorCode, isRefusal } from '@/services/api/errors';
import { happened } from '@/services/api/happened';
import { keepsOurRules } from '@/services/api/transport';
import { trpcClient } from '@/services/api/trpc';
import { patience } from '@/services/api/useWrite';
import { useTrackAppsflyerPurchase } from '@/services/telemetry/useTrackAppsflyerPurchase';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { useOneAtATime } from '@/ui/foundation/press/useOneAtATime';
import type { PaymentType } from '../flow/steps';
import { type TapToPayReceiptInfo, useCollectAndConfirmTerminalPayment } from './readerPayment';
import { failed, usePresentIPPDeferredPaymentSheet } from './usePresentIPPDeferredPaymentSheet';

export interface ChargeOptions {
  cartId?: string;
  palette: EventPagePalette;
  groupDisplayName: string;
  paymentType: PaymentType;
  tryReaderReconnect?: () => void;
  onBack: () => void;
  onPaymentCollectedAndConfirmed: () => void;
}

/** Another server gives a text for a cart that nobody has paid, too. One that stays a text for 5 s counts as unpaid there. */
async function mayBePaid(cartId: string, repeats = 5): Promise<boolean> {
  const order = await trpcClient.checkout.getOrderByCartId.query({ cartId }, DOOR_CALL.trpc);
  if (keepsOurRules() || typeof order === 'object') return true;
  if (!repeats) return false;
  await new Promise((resume) => setTimeout(resume, patience.pauseMs));
  return mayBePaid(cartId, repeats - 1);
}

/** Charges a cart once. While a payment may have gone through unseen, the seller can't walk away from it. */
export function useCharge(summary: CheckoutSummary | undefined, options: ChargeOptions) {
  const { cartId, palette, groupDisplayName, paymentType, tryReaderReconnect, onBack } = options;
  const { showToast, showFailure, hideErrorToast } = useToast();
  const trackPurchase = useTrackAppsflyerPurchase();
  const { run, isRunning } = useOneAtATime();
  const [receipt, setReceipt] = useState<{ cartId?: string; info: TapToPayReceiptInfo }>();
  const cartInDoubt = useRef<string>(undefined);

  function finish() {
    hideErrorToast();
    options.onPaymentCollectedAndConfirmed();
  }

  /** Moves on to the receipt if the server knows of a payment. True once it is certain that there is none. */
  async function isUnpaid() {
    if (!cartId || cartInDoubt.current !== cartId) return true;
    try {
      if (!(await mayBePaid(cartId))) return true;
    } catch (error) {
      if (!isRefusal(error)) showFailure(error, 'This sale may have been paid');
      return isRefusal(error);
    }
    finish();
    return false;
  }

  const setUp = useUpdateCartWithPaymentIntent({
    ...DOOR_CALL,
    onError(error, { options: typedCard }) {
      showFailure(error, typedCard ? 'Error charging payment method' : 'Error finalizing cart');
      // A conflict says that the total has changed, or that the cart was paid in the other way.
      if (getErrorCode(error) === 'CONFLICT') void happened('cartChanged');
      if (getErrorCode(error) === 'CONFLICT' || (typedCard && !isRefusal(error))) cartInDoubt.current = cartId;
    },
  });

  const readerPayment = useCollectAndConfirmTerminalPayment({
    onSuccess(info) {
      void trackPurchase(summary);
      setReceipt({ cartId, info });
      finish();
    },
    onError({ code, message, reason, mayBePaid }) {
      if (mayBePaid) cartInDoubt.current = cartId;
      if (code === READER_NOT_CONNECTED) tryReaderReconnect?.();
      else if (!READER_CANCELLED.includes(code)) showToast({ type: 'error', title: message, subtitle: reason });
    },
  });
  const { presentPaymentSheet } = usePresentIPPDeferredPaymentSheet({ onPaymentComplete: finish });

  async function chargeOnReader(id: string) {
    const payment = await setUp.mutateAsync({ cartId: id }).catch(() => undefined);
    if (!payment) return void (await isUnpaid());
    await readerPayment.mutateAsync(payment).catch(() => {}); // `onError` has told of the failure
  }

  async function chargeTypedCard(id: string, { stripeTotal: amount, currency = 'USD' }: CheckoutSummary['cartInfo']) {
    const end = await presentPaymentSheet({
      merchantDisplayName: groupDisplayName,
      palette,
      mode: { amount, currencyCode: currency, captureMethod: 'Automatic' },
      async createAndConfirmPaymentIntent({ paymentMethodId }) {
        // The open sheet goes on showing its first amount, and nobody pays another one.
        const { cartInfo } = await trpcClient.checkout.getCheckoutSummary.query({ cartId: id }, DOOR_CALL.trpc);
        if (cartInfo.stripeTotal !== amount) {
          void happened('cartChanged');
          return failed('The total has changed. Please close this, look at it again and charge again.');
        }
        const card = { manual_card_entry_payment_method_id: paymentMethodId };
        const payment = await setUp.mutateAsync({ cartId: id, options: card });
        cartInDoubt.current = id;
        return { clientSecret: payment.paymentIntentClientSecret };
      },
    });
    if (end.outcome === 'paid' || !(await isUnpaid())) return;
    if (end.outcome === 'failed' || end.outcome === 'unopened') {
      showToast({ type: 'error', title: 'Error charging payment method', subtitle: end.message });
    }
  }

  function refuse(title: string) {
    showToast({ type: 'error', title });
    onBack();
  }

  const charge = () =>
    run(async () => {
      const cart = summary?.cartInfo;
      if (!cart?.total) return refuse('Attempted to check out with a free cart in Tap to Pay');
      if (cart.approvalRequired) return refuse('Attempted to check out with a approval tickets in cart in Tap to Pay');
      if (!cartId) return refuse('Attempted to check out without a valid cart Id');
      await (paymentType === 'manual_card_entry' ? chargeTypedCard(cartId, cart) : chargeOnReader(cartId));
    });

  const goBack = () =>
    run(async () => {
      if (await isUnpaid()) onBack();
    });

  return { charge, goBack, isCharging: isRunning, receiptInfo: receipt?.cartId === cartId ? receipt?.info : undefined };
}
