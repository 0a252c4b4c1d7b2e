import {
  handleNextAction,
  handleURLCallback,
  initPaymentSheet,
  presentPaymentSheet,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { Linking, Platform } from 'react-native';
import { judgePayment, type PaymentProviderProps, type PaymentResult, type PaymentSheetRequest } from './paymentSheet';
import { presentStandInSheet } from './standInPayments';

const HasProviderContext = createContext(false);

export function PaymentProvider({ children, ...provider }: PaymentProviderProps): ReactNode {
  const hasProvider = !!provider.publishableKey;

  // The sheet hears in this way that the bank's page is done.
  useEffect(() => {
    if (!hasProvider || Platform.OS !== 'ios') return;
    const subscription = Linking.addEventListener('url', ({ url }) => void handleURLCallback(url));
    return () => subscription.remove();
  }, [hasProvider]);

  // Without a key the provider leaves its SDK alone.
  return (
    <StripeProvider {...provider}>
      <HasProviderContext value={hasProvider}>{children}</HasProviderContext>
    </StripeProvider>
  );
}

/** Gives the function that lets people pay, and that tells what has become of it. */
export const usePaymentSheet = () => (useContext(HasProviderContext) ? present : presentStandInSheet);

async function present({ clientSecret, returnUrl, ...request }: PaymentSheetRequest): Promise<PaymentResult> {
  const { colors, cornerRadius, isLight } = request.look;
  const wallet = { merchantCountryCode: request.countryCode };
  const ready = await initPaymentSheet({
    merchantDisplayName: request.merchantName,
    customerId: request.customerId,
    customerEphemeralKeySecret: request.ephemeralKeySecret,
    paymentIntentClientSecret: clientSecret,
    allowsDelayedPaymentMethods: true,
    returnURL: returnUrl,
    applePay: wallet,
    googlePay: wallet,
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
  });
  if (ready.error) return { outcome: 'unopened', message: ready.error.message };
  const { error } = await presentPaymentSheet();
  // The SDK is asked no more: `handleNextAction` would bring a dismissed check of the bank back, and
  // `retrievePaymentIntent` ends the app on an Android phone without a network.
  if (error) return judgePayment({ error });
  const { paymentIntent } = await handleNextAction(clientSecret, returnUrl);
  return judgePayment({ status: paymentIntent?.status });
}
