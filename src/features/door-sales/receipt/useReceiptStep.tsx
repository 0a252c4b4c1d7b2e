import { useEffect, useState } from 'react';
import { useGetOrderByCartId } from '@/features/checkout/cart';
import { DOOR_CALL } from '@/services/api/doorCalls';
import { isRefusal } from '@/services/api/errors';
import { happened } from '@/services/api/happened';
import { useIsAppActive } from '@/shell/navigation/useIsAppActive';
import type { TapToPayCheckoutStepView } from '../flow/steps';
import type { TapToPayReceiptInfo } from '../payment/readerPayment';
import { SendReceipt } from './SendReceipt';

const POLL_MS = 1000;
/** After this long the queue may move on without a receipt. */
const PATIENCE_MS = 15_000;

interface Sale {
  eventId: string;
  orderTotal: number;
  currencySymbol: string;
  receiptInfo?: TapToPayReceiptInfo;
  onSkip: () => void;
}

/** The last step of a sale: its order, and who gets the receipt. */
export const useReceiptStep = ({
  cartId,
  onReceiptSentSuccess,
  ...sale
}: Sale & { cartId?: string; onReceiptSentSuccess: () => void }): TapToPayCheckoutStepView => ({
  StepBody: cartId && <TapToPaySendReceipt cartId={cartId} onSentSuccess={onReceiptSentSuccess} {...sale} />,
});

function TapToPaySendReceipt({ cartId, receiptInfo, ...sale }: Sale & { cartId: string; onSentSuccess: () => void }) {
  const isAppActive = useIsAppActive();
  // Only the server's refusal is a failure: a request that got lost says nothing about the order.
  const { data, error } = useGetOrderByCartId(
    { cartId },
    {
      ...DOOR_CALL,
      retry: false,
      refetchInterval: ({ state }) =>
        isAppActive && typeof state.data !== 'object' && !isRefusal(state.error) ? POLL_MS : false,
    },
  );
  const isConfirmed = typeof data === 'object';
  const hasFailed = !isConfirmed && isRefusal(error);
  const order = isConfirmed && 'limitedResponse' in data ? data : undefined;

  const { eventId } = sale;
  useEffect(() => {
    if (isConfirmed) void happened('soldAtTheDoor', { eventId });
  }, [isConfirmed, eventId]);

  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setOverdue, PATIENCE_MS, true);
    return () => clearTimeout(timer);
  }, []);

  return (
    <SendReceipt
      {...sale}
      receiptStyle={hasFailed ? 'error' : 'success'}
      orderId={order?.orderId}
      orderAccountName={order?.orderAccountName}
      unscannedOrderNumber={order?.unscannedOrderNumber}
      tapToPayReceiptInfo={receiptInfo}
      isLoading={!isConfirmed && !hasFailed}
      isOverdue={isOverdue}
      loadingText="Confirming order..."
    />
  );
}
