import type { PaymentIntent, PaymentSheetError } from '@stripe/stripe-react-native';
import type { PropsWithChildren } from 'react';

export type PaymentProviderProps = PropsWithChildren<{
  /** The payment provider's key. Without one people pay in a stand-in sheet. */
  publishableKey: string;
  urlScheme: string;
  merchantIdentifier: string;
}>;

/** What the sheet needs in which people pay. The secrets are neither logged nor kept. */
export interface PaymentSheetRequest {
  merchantName: string;
  /** Where the merchant is, in two letters, for the phone's own wallet. */
  countryCode: string;
  customerId: string;
  ephemeralKeySecret: string;
  clientSecret: string;
  /** Where a bank sends people back to. */
  returnUrl: string;
  look: PaymentSheetLook;
}

/** A sheet in which a card is typed first, and the payment is made for it afterwards. */
export interface DeferredSheetRequest extends Pick<PaymentSheetRequest, 'merchantName' | 'look'> {
  /** `amount` is in the currency's smallest unit. */
  mode: { amount: number; currencyCode: string; captureMethod: 'Automatic' };
  /** Has the server charge the card. The sheet shows an error, and stays open. */
  confirm: (
    paymentMethodId: string | undefined,
    shouldSavePaymentMethod: boolean,
  ) => Promise<{ clientSecret: string } | { error: { code: 'Failed'; message: string } }>;
}

export interface PaymentSheetLook {
  isLight: boolean;
  cornerRadius: number;
  /** As #RRGGBB. */
  colors: Record<
    | 'primary'
    | 'background'
    | 'componentBackground'
    | 'primaryText'
    | 'secondaryText'
    | 'error'
    | 'buttonBackground'
    | 'buttonText',
    string
  >;
}

export type PaymentResult =
  | { outcome: 'paid' | 'authorised' | 'unsure' }
  /** The sheet knows of no payment. An attempt whose answer got lost may have paid all the same. */
  | { outcome: 'cancelled' | 'failed' | 'unopened'; message: string };

export type SheetEnd = {
  error?: { code: `${PaymentSheetError}`; message: string };
  /** What the provider says of the payment, if its answer came. */
  status?: `${PaymentIntent.Status}`;
};

/** A sheet that ends without an error and without the provider's word is "unsure": only the server can tell. */
export function judgePayment({ error, status }: SheetEnd): PaymentResult {
  if (error) return { outcome: error.code === 'Canceled' ? 'cancelled' : 'failed', message: error.message };
  if (status === 'Succeeded') return { outcome: 'paid' };
  return { outcome: status === 'RequiresCapture' ? 'authorised' : 'unsure' };
}
