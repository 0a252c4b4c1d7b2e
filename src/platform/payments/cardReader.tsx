import { type Reader, StripeTerminalProvider, useStripeTerminal } from '@stripe/stripe-terminal-react-native';
import type { CardReader, CardReaderProviderProps, ReaderListeners, SoftwareUpdate } from './cardReaderTypes';

// The language of the errors that the seller reads.
const LOCALE = { type: 'hardcoded', locale: 'en-US' } as const;

export const CardReaderProvider = ({ fetchConnectionToken, children }: CardReaderProviderProps) => (
  <StripeTerminalProvider logLevel="verbose" localeConfig={LOCALE} tokenProvider={fetchConnectionToken}>
    {children}
  </StripeTerminalProvider>
);

/** The provider's date is a count of milliseconds, written as a text. */
const withReadableDate = ({ requiredAt, ...update }: Reader.SoftwareUpdate): SoftwareUpdate => {
  const due = new Date(Number(requiredAt));
  return Number.isNaN(due.getTime()) ? update : { ...update, requiredAt: due.toISOString() };
};

export function useCardReader(listeners?: ReaderListeners): CardReader {
  const terminal = useStripeTerminal({
    ...listeners,
    onDidReportAvailableUpdate: (update) => listeners?.onDidReportAvailableUpdate?.(withReadableDate(update)),
  });
  return {
    isInitialized: terminal.isInitialized,
    connectedReader: terminal.connectedReader,
    initialize: terminal.initialize,
    async forgetMerchant() {
      await terminal.disconnectReader(); // answers with an error when none is connected
      return terminal.clearCachedCredentials();
    },
    discoverReaders: () => terminal.discoverReaders({ discoveryMethod: 'tapToPay', simulated: false }),
    cancelDiscovering: terminal.cancelDiscovering,
    connectReader: ({ reader, ...merchant }) =>
      terminal.connectReader({ ...merchant, discoveryMethod: 'tapToPay', reader }),
    installAvailableUpdate: terminal.installAvailableUpdate,
    retrievePaymentIntent: terminal.retrievePaymentIntent,
    collectPaymentMethod: (payment) =>
      terminal.collectPaymentMethod({ paymentIntent: payment, allowRedisplay: 'always' }),
    confirmPaymentIntent: (payment) => terminal.confirmPaymentIntent({ paymentIntent: payment }),
  };
}
