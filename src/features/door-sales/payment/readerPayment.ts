import type { UseMutationOptions } from '@tanstack/react-query';
import { useCardReader } from '@/platform/payments/cardReader';
import type { CardReader, ReaderError, ReaderPayment } from '@/platform/payments/cardReaderTypes';
import { useWrite } from '@/services/api/useWrite';

/** What the card networks want on the receipt of a tapped card. */
export type TapToPayReceiptInfo = { account_type?: string; application_preferred_name?: string; aid?: string };

/** `message` names the step that failed, `reason` is the reader's own word. */
export class StripeTerminalError extends Error {
  override name = 'StripeTerminalError';
  readonly reason: string;
  readonly code: string;

  constructor(
    message: string,
    cause: ReaderError,
    /** The provider's answer never came: the buyer may have paid. */
    readonly mayBePaid = false,
  ) {
    super(message);
    this.reason = cause.message;
    this.code = cause.code;
  }
}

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

const CONFIRM_PAUSES_MS = [500, 2000];

const PAID: ReaderPayment['status'][] = ['succeeded', 'requiresCapture', 'processing'];
const isPaid = ({ status }: ReaderPayment) => PAID.includes(status);

type PaymentSteps = Pick<CardReader, 'retrievePaymentIntent' | 'collectPaymentMethod' | 'confirmPaymentIntent'>;

/** Takes a payment from where it stands to its end. It never asks for a card when one may have paid already. */
export async function payOnReader(reader: PaymentSteps, clientSecret: string): Promise<TapToPayReceiptInfo> {
  const { paymentIntent: known, error } = await reader.retrievePaymentIntent(clientSecret);
  if (error) throw new StripeTerminalError('Error retrieving payment intent', error);
  if (isPaid(known)) return receiptOf(known);
  return receiptOf(
    await confirm(reader, known.status === 'requiresConfirmation' ? known : await collect(reader, known)),
  );
}

async function collect(reader: PaymentSteps, payment: ReaderPayment) {
  const { paymentIntent, error } = await reader.collectPaymentMethod(payment);
  if (error) throw new StripeTerminalError('Error collecting card details', error);
  return paymentIntent;
}

/** Confirming the same payment again is safe, and is the way to learn an answer that was lost. */
async function confirm(
  reader: PaymentSteps,
  payment: ReaderPayment,
  pauses = CONFIRM_PAUSES_MS,
): Promise<ReaderPayment> {
  const { paymentIntent, error } = await reader.confirmPaymentIntent(payment);
  if (!error) return paymentIntent;
  const status = error.paymentIntent?.status;
  if (error.paymentIntent && isPaid(error.paymentIntent)) return error.paymentIntent;
  const isUnknown = !status || status === 'requiresConfirmation';
  if (!isUnknown || !pauses.length) throw new StripeTerminalError('Error confirming payment', error, isUnknown);
  await new Promise((resume) => setTimeout(resume, pauses[0]));
  return confirm(reader, payment, pauses.slice(1));
}

function receiptOf({ latestCharge }: ReaderPayment): TapToPayReceiptInfo {
  const receipt = latestCharge?.paymentMethodDetails?.cardPresentDetails?.receipt;
  // An iPhone gives null for what a card doesn't say.
  return {
    account_type: receipt?.accountType ?? undefined,
    application_preferred_name: receipt?.applicationPreferredName ?? undefined,
    aid: receipt?.dedicatedFileName ?? undefined,
  };
}
