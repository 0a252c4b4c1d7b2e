import type {
  ConnectTapToPayParams,
  PaymentIntent,
  Reader as ProvidedReader,
  StripeError,
  UserCallbacks,
} from '@stripe/stripe-terminal-react-native';
import type { ReactElement } from 'react';

// The provider's own types, for browsers and tests too: if a new release renames a field, the type check fails.
export type Reader = ProvidedReader.Type;

/** A payment as the reader knows it. Each step hands the one that it got to the next. */
export type ReaderPayment = PaymentIntent.Type;

/** `paymentIntent` tells what has become of a payment, if the provider's answer came. */
export type ReaderError = Pick<StripeError, 'code' | 'message' | 'paymentIntent'>;

export type PaymentAnswer =
  { paymentIntent: ReaderPayment; error?: undefined } | { paymentIntent?: undefined; error: ReaderError };

/** `requiredAt` is an ISO 8601 text. */
export type SoftwareUpdate = Partial<ProvidedReader.SoftwareUpdate>;

type Told =
  | 'onUpdateDiscoveredReaders'
  | 'onFinishDiscoveringReaders'
  | 'onDidReportAvailableUpdate'
  | 'onDidStartInstallingUpdate'
  | 'onDidReportReaderSoftwareUpdateProgress'
  | 'onDidFinishInstallingUpdate';

export interface ReaderListeners extends Pick<UserCallbacks, Told> {
  onUpdateDiscoveredReaders?(readers: Reader[]): void;
  onFinishDiscoveringReaders?(error?: ReaderError): void;
  onDidReportAvailableUpdate?(update: SoftwareUpdate): void;
  onDidStartInstallingUpdate?(update: SoftwareUpdate): void;
  onDidFinishInstallingUpdate?(update?: SoftwareUpdate, error?: ReaderError): void;
}

export type Connection = Omit<ConnectTapToPayParams, 'discoveryMethod'>;

type Done = Promise<{ error?: ReaderError }>;

/** The phone itself as a card reader. Nothing but `initialize` may be called before `isInitialized`. */
export interface CardReader {
  isInitialized: boolean;
  connectedReader?: Reader | null;
  initialize(): Promise<{ error?: ReaderError; reader?: Reader }>;
  /** The connection and its token last as long as the app runs, and serve one merchant only. */
  forgetMerchant(): Done;
  discoverReaders(): Done;
  cancelDiscovering(): Done;
  connectReader(connection: Connection): Done;
  installAvailableUpdate(): Done;
  retrievePaymentIntent(clientSecret: string): Promise<PaymentAnswer>;
  /** Waits for the buyer's card. */
  collectPaymentMethod(payment: ReaderPayment): Promise<PaymentAnswer>;
  confirmPaymentIntent(payment: ReaderPayment): Promise<PaymentAnswer>;
}

export type CardReaderProviderProps = { fetchConnectionToken: () => Promise<string>; children: ReactElement };

/** By the app, or on the reader's own screen. */
export const READER_CANCELLED = ['CANCELED', 'CANCELED_BY_READER'];
export const READER_NOT_CONNECTED = 'NOT_CONNECTED_TO_READER';

/** No further search will find a reader in this phone. */
export const isUnsupportedDevice = ({ code }: ReaderError) =>
  /^(UNSUPPORTED_OPERATION|TAP_TO_PAY_(UNSUPPORTED_\w+|DEVICE_TAMPERED|INSECURE_ENVIRONMENT|DEBUG_NOT_SUPPORTED))$/.test(
    code,
  );
