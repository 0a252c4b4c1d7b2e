import { STAND_IN_CARDS } from '@/domain/money/standInCards';
import { createStore } from '@/domain/store';
import { settings } from '../device/settings';
import {
  type DeferredSheetRequest,
  judgePayment,
  type PaymentResult,
  type PaymentSheetLook,
  type PaymentSheetRequest,
  type SheetEnd,
} from './paymentSheet';

type Payment = { amount: number; currency: string; status: NonNullable<SheetEnd['status']> };
type Answer =
  { paymentIntent: Payment; error?: undefined } | { paymentIntent?: undefined; error: NonNullable<SheetEnd['error']> };

export type PaymentAttempt = 'pay' | 'decline' | 'pay and lose the answer';

export type StandInSheet = {
  merchantName: string;
  look: PaymentSheetLook;
  /** In the currency's smallest unit. */
  amount: number;
  currency: string;
  /** Closes the sheet, or says why it stays open. */
  attempt: (attempt: PaymentAttempt) => Promise<string | undefined>;
  cancel: () => void;
};

const CANCELLED: SheetEnd = { error: { code: 'Canceled', message: 'The payment flow has been canceled' } };

/** In the currency's smallest unit. */
export const formatAmount = (amount: number, currency: string) =>
  new Intl.NumberFormat('en-US', { style: 'currency', currency }).format(amount / 100);

const { get: current, set: show, subscribe } = createStore<StandInSheet | undefined>(undefined);

/** The payment sheet of browsers, and of phones without a provider's key. `StandInPaymentSheet` draws it. */
export const standInSheet = { current, subscribe };

/** Asks the local server, which plays the provider. */
export async function askProvider(question: 'read' | 'confirm', body: object): Promise<Answer> {
  try {
    const response = await fetch(`${settings.apiUrl}/stand-ins/payments/${question}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (response.ok) return await response.json();
    return { error: { code: 'Failed', message: 'This server takes no test payments.' } };
  } catch {
    return { error: { code: 'Failed', message: 'The network connection was lost.' } };
  }
}

/** Reports as the provider's sheet does. */
export async function presentStandInSheet({
  clientSecret,
  merchantName,
  look,
}: PaymentSheetRequest): Promise<PaymentResult> {
  const { paymentIntent, error } = await askProvider('read', { clientSecret });
  if (!paymentIntent) return { outcome: 'unopened', message: error.message };
  const { amount, currency, status } = paymentIntent;
  if (status !== 'RequiresPaymentMethod') {
    return { outcome: 'unopened', message: 'This payment has expired. Please start again.' };
  }

  const end = await new Promise<SheetEnd>((resolve) =>
    show({
      merchantName,
      look,
      amount,
      currency,
      async attempt(outcome) {
        const answer = await askProvider('confirm', { clientSecret, outcome });
        if (answer.paymentIntent) resolve({ status: answer.paymentIntent.status });
        else if (outcome === 'pay and lose the answer') resolve({});
        else return answer.error.message;
      },
      cancel: () => resolve(CANCELLED),
    }),
  );
  show(undefined);
  return judgePayment(end);
}

export async function presentDeferredStandInSheet({
  merchantName,
  look,
  mode,
  confirm,
}: DeferredSheetRequest): Promise<PaymentResult> {
  const end = await new Promise<SheetEnd>((resolve) =>
    show({
      merchantName,
      look,
      amount: mode.amount,
      currency: mode.currencyCode,
      async attempt(outcome) {
        const answer = await confirm(outcome === 'decline' ? STAND_IN_CARDS.declined : STAND_IN_CARDS.good, false);
        if ('error' in answer) return answer.error.message;
        resolve(outcome === 'pay' ? { status: 'Succeeded' } : {});
      },
      cancel: () => resolve(CANCELLED),
    }),
  );
  show(undefined);
  return judgePayment(end);
}
