import {
  createToken,
  handleNextAction,
  handleURLCallback,
  initPaymentSheet,
  PaymentSheet,
  presentPaymentSheet,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { Linking, Platform } from 'react-native';
import { settings } from '../device/settings';
import { type BankTokenRequest, type BankTokenResult, createStandInBankToken } from './bankToken';
import {
  type DeferredSheetRequest,
  judgePayment,
  type PaymentProviderProps,
  type PaymentResult,
  type PaymentSheetLook,
  type PaymentSheetRequest,
} from './paymentSheet';
import { presentDeferredStandInSheet, presentStandInSheet } from './standInPayments';

const HasProviderContext = createContext(false);

export function PaymentProvider({ children, ...provider }: PaymentProviderProps): ReactNode {
  const hasProvider = !!provider.publishableKey;

  // On iOS the bank's page comes back by a link, from which the payment sheet learns that it is done.
  useEffect(() => {
    if (!hasProvider || Platform.OS !== 'ios') return;
    const subscription = Linking.addEventListener('url', ({ url }) => void handleURLCallback(url));
    return () => subscription.remove();
  }, [hasProvider]);

  // Without a key `StripeProvider` doesn't start its SDK.
  return (
    <StripeProvider {...provider}>
      <HasProviderContext value={hasProvider}>{children}</HasProviderContext>
    </StripeProvider>
  );
}

/** Gives the function that lets people pay, and that tells what has become of it. */
export const usePaymentSheet = () => (useContext(HasProviderContext) ? present : presentStandInSheet);

/** Like `usePaymentSheet`, for a card that is typed before there is a payment. */
export const useDeferredPaymentSheet = () =>
  useContext(HasProviderContext) ? presentDeferred : presentDeferredStandInSheet;

/** Gives the function that hands bank details to the provider, and to nobody else. */
export const useCreateBankToken = (): ((request: BankTokenRequest) => Promise<BankTokenResult>) =>
  useContext(HasProviderContext) ? createBankToken : createStandInBankToken;

// The provider itself says what is wrong with a request that names no country.
const createBankToken = ({ country = '', ...request }: BankTokenRequest) => createToken({ ...request, country });

const dress = ({ colors, cornerRadius, isLight }: PaymentSheetLook) =>
  ({
    style: isLight ? 'alwaysLight' : 'alwaysDark',
    appearance: {
      shapes: { borderRadius: cornerRadius },
      colors: {
        primary: colors.primary,
        background: colors.background,
        componentBackground: colors.componentBackground,
        primaryText: colors.primaryText,
        secondaryText: colors.secondaryText,
        componentText: colors.primaryText,
        placeholderText: colors.secondaryText,
        error: colors.error,
      },
      primaryButton: {
        colors: { background: colors.buttonBackground, text: colors.buttonText },
        shapes: { borderRadius: cornerRadius },
        font: Platform.OS === 'ios' ? { family: 'HelveticaNeue-Bold' } : undefined,
      },
    },
  }) as const;

// On Android Stripe uses a cancelled sheet again for the next payment. Without this it couldn't charge a typed card.
const FIT_FOR_TYPED_CARDS: object =
  Platform.OS === 'android' ? { intentConfiguration: { mode: { setupFutureUsage: 'OffSession' } } } : {};

async function present({ clientSecret, returnUrl, ...request }: PaymentSheetRequest): Promise<PaymentResult> {
  const wallet = { merchantCountryCode: request.countryCode };
  const ready = await initPaymentSheet({
    merchantDisplayName: request.merchantName,
    customerId: request.customerId,
    customerEphemeralKeySecret: request.ephemeralKeySecret,
    paymentIntentClientSecret: clientSecret,
    allowsDelayedPaymentMethods: true,
    returnURL: returnUrl,
    // Apple Pay fails for a merchant that Apple doesn't know.
    applePay: settings.merchantId ? wallet : undefined,
    googlePay: wallet,
    ...FIT_FOR_TYPED_CARDS,
    ...dress(request.look),
  });
  if (ready.error) return { outcome: 'unopened', message: ready.error.message };
  const { error } = await presentPaymentSheet();
  // After an error the SDK is asked no more: `handleNextAction` would bring a dismissed check of the bank back, and
  // `retrievePaymentIntent` ends the app on an Android phone without a network.
  if (error) return judgePayment({ error });
  const { paymentIntent } = await handleNextAction(clientSecret, returnUrl);
  return judgePayment({ status: paymentIntent?.status });
}

async function presentDeferred({ merchantName, look, mode, confirm }: DeferredSheetRequest): Promise<PaymentResult> {
  const ready = await initPaymentSheet({
    merchantDisplayName: merchantName,
    billingDetailsCollectionConfiguration: { name: PaymentSheet.CollectionMode.ALWAYS },
    intentConfiguration: {
      mode: { ...mode, captureMethod: PaymentSheet.CaptureMethod[mode.captureMethod] },
      paymentMethodTypes: ['card'],
      async confirmHandler(method, shouldSave, answer) {
        const charge = await confirm(method?.id, shouldSave);
        // The sheet shows no other message than the localized one.
        answer('error' in charge ? { error: { ...charge.error, localizedMessage: charge.error.message } } : charge);
      },
    },
    ...dress(look),
  });
  if (ready.error) return { outcome: 'unopened', message: ready.error.message };
  const { error } = await presentPaymentSheet();
  return judgePayment(error ? { error } : { status: 'Succeeded' });
}
