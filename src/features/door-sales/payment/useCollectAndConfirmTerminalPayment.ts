import type { UseMutationOptions } from '@tanstack/react-query';
import { useCardReader } from '@/platform/payments/cardReader';
import { useWrite } from '@/services/api/useWrite';
import { payOnReader, type StripeTerminalError, type TapToPayReceiptInfo } from './readerPayment';

type Input = { paymentIntentClientSecret: string };

/** Takes a payment with the reader. The input is a secret, so nothing keeps it. */
export function useCollectAndConfirmTerminalPayment(
  options: UseMutationOptions<TapToPayReceiptInfo, StripeTerminalError, Input>,
) {
  const reader = useCardReader();
  return useWrite(
    {
      ...options,
      gcTime: 0,
      mutationFn: ({ paymentIntentClientSecret }: Input) => payOnReader(reader, paymentIntentClientSecret),
    },
    { changes: 'nothing', isRepeatable: false },
  );
}
