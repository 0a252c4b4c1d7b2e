import {
  type PaymentIntent,
  type Reader,
  StripeTerminalProvider,
  useStripeTerminal,
} from '@stripe/stripe-terminal-react-native';
import type { CardReader, CardReaderProviderProps, ReaderListeners } from './cardReaderTypes';

// Of the errors that the seller reads.
const LOCALE = { type: 'hardcoded', locale: 'en-US' } as const;

export const CardReaderProvider = ({ fetchConnectionToken, children }: CardReaderProviderProps) => (
  <StripeTerminalProvider logLevel="verbose" localeConfig={LOCALE} tokenProvider={fetchConnectionToken}>
    {children}
  </StripeTerminalProvider>
);

export function useCardReader(listeners?: ReaderListeners): CardReader {
  const terminal = useStripeTerminal(listeners);
  return {
    isInitialized: terminal.isInitialized,
    connectedReader: terminal.connectedReader,
    initialize: terminal.initialize,
    discoverReaders: () => terminal.discoverReaders({ discoveryMethod: 'tapToPay', simulated: false }),
    cancelDiscovering: terminal.cancelDiscovering,
    connectReader: ({ reader, ...merchant }) =>
      terminal.connectReader({ ...merchant, discoveryMethod: 'tapToPay', reader: reader as Reader.Type }),
    installAvailableUpdate: terminal.installAvailableUpdate,
    retrievePaymentIntent: terminal.retrievePaymentIntent,
    collectPaymentMethod: (payment) =>
      terminal.collectPaymentMethod({ paymentIntent: payment as PaymentIntent.Type, allowRedisplay: 'always' }),
    confirmPaymentIntent: (payment) => terminal.confirmPaymentIntent({ paymentIntent: payment as PaymentIntent.Type }),
  };
}
