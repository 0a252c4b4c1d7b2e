import AsyncStorage from '@react-native-async-storage/async-storage';
import { alert } from '../dialogs/alert.web';
import {
  type CardReader,
  type PaymentAnswer,
  READER_NOT_CONNECTED,
  type Reader,
  type ReaderError,
  type ReaderListeners,
  type ReaderPayment,
  type SoftwareUpdate,
} from './cardReaderTypes';
import { askProvider, formatAmount, type PaymentAttempt } from './standInPayments';

/** Stored under this key, one of these says what the search for a reader meets. */
export const STAND_IN_READER_KEY = 'stand-in-card-reader';
export type StandInReaderKind = 'found' | 'none' | 'refusing' | 'update due';

export type StandInReader = ReturnType<typeof createStandInReader>;

type Payment = ReaderPayment & { tap?: PaymentAttempt };

const READER: Reader = { serialNumber: 'STAND-IN', deviceType: 'tapToPay', locationStatus: 'set', status: 'online' };
const RECEIPT = { accountType: 'credit', applicationPreferredName: 'Test Card', dedicatedFileName: 'A0000000031010' };
const UPDATE_STEPS = 10;

const failure = (code: ReaderError['code'], message: string, paymentIntent?: ReaderPayment) => ({
  error: { code, message, paymentIntent },
});
const readKind = async () => ((await AsyncStorage.getItem(STAND_IN_READER_KEY)) ?? 'found') as StandInReaderKind;
const pause = (ms: number) => new Promise((resume) => setTimeout(resume, ms));

/** The card reader of browsers. It reports as the provider's does, and pays with the local server. */
export function createStandInReader(fetchConnectionToken: () => Promise<string>) {
  const listeners = new Set<ReaderListeners>();
  const watchers = new Set<() => void>();
  const tell = (news: (listener: ReaderListeners) => void) => [...listeners].forEach(news);

  function change(state: Partial<CardReader>) {
    reader = { ...reader, ...state };
    for (const watcher of watchers) watcher();
  }

  async function install() {
    const update: SoftwareUpdate = { estimatedUpdateTime: 'estimateLessThan1Minute' };
    tell((listener) => listener.onDidStartInstallingUpdate?.(update));
    for (let step = 1; step <= UPDATE_STEPS; step += 1) {
      await pause(300);
      tell((listener) => listener.onDidReportReaderSoftwareUpdateProgress?.(step / UPDATE_STEPS));
    }
    await AsyncStorage.removeItem(STAND_IN_READER_KEY);
    tell((listener) => listener.onDidFinishInstallingUpdate?.(update));
  }

  let reader: CardReader = {
    isInitialized: false,
    async initialize() {
      const token = await fetchConnectionToken();
      if (!token) return failure('CONNECTION_TOKEN_PROVIDER_ERROR', 'The reader was given no connection token.');
      change({ isInitialized: true });
      return {};
    },
    forgetMerchant: async () => ({}),
    async discoverReaders() {
      const found = (await readKind()) === 'none' ? [] : [READER];
      tell((listener) => listener.onUpdateDiscoveredReaders?.(found));
      tell((listener) => listener.onFinishDiscoveringReaders?.());
      return {};
    },
    cancelDiscovering: async () => ({}),
    async connectReader() {
      const kind = await readKind();
      if (kind === 'refusing')
        return failure('TAP_TO_PAY_READER_MERCHANT_BLOCKED', 'The reader refused the connection.');
      change({ connectedReader: READER });
      const requiredAt = new Date().toISOString();
      if (kind === 'update due') tell((listener) => listener.onDidReportAvailableUpdate?.({ requiredAt }));
      return {};
    },
    async installAvailableUpdate() {
      void install();
      return {};
    },
    retrievePaymentIntent: retrieve,
    collectPaymentMethod: async (payment) =>
      reader.connectedReader
        ? collect(payment as Payment)
        : failure(READER_NOT_CONNECTED, 'No reader is connected. Connect to a reader before trying again.'),
    confirmPaymentIntent: (payment) => confirm(payment as Payment),
  };

  return {
    current: () => reader,
    subscribe(watcher: () => void) {
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
    listen(listener: ReaderListeners) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const chargeOf = ({ amount, created, livemode }: Payment): ReaderPayment['latestCharge'] => ({
  id: 'stand-in',
  amount,
  amountRefunded: 0,
  captured: true,
  created,
  livemode,
  paid: true,
  refunded: false,
  paymentMethodDetails: {
    type: 'cardPresent',
    cardPresentDetails: { expMonth: 12, expYear: 2040, receipt: RECEIPT },
  },
});

/** Stripe's payment sheet writes a status with a capital, its card reader without. */
const withStatus = (payment: Payment, status: string): Payment => ({
  ...payment,
  status: (status[0].toLowerCase() + status.slice(1)) as ReaderPayment['status'],
  latestCharge: status === 'Succeeded' ? chargeOf(payment) : undefined,
});

async function retrieve(clientSecret: string): Promise<PaymentAnswer> {
  const { paymentIntent, error } = await askProvider('read', { clientSecret });
  if (!paymentIntent) return failure('STRIPE_API_ERROR', error.message);
  const { amount, currency, status } = paymentIntent;
  const payment = {
    clientSecret,
    amount,
    currency,
    created: String(Date.now()),
    livemode: false,
    sdkUuid: clientSecret,
  };
  return { paymentIntent: withStatus(payment, status) };
}

const collect = (payment: Payment) =>
  new Promise<PaymentAnswer>((resolve) => {
    const cancel = () => resolve(failure('CANCELED_BY_READER', 'The command was canceled.'));
    const choice = (text: string, tap: PaymentAttempt) => ({
      text,
      onPress: () => resolve({ paymentIntent: withStatus({ ...payment, tap }, 'RequiresConfirmation') }),
    });
    alert(
      formatAmount(payment.amount, payment.currency ?? ''),
      'A browser reads no cards, so a test card stands in. No real money moves.',
      [
        choice('Tap card', 'pay'),
        choice('Decline', 'decline'),
        choice('Tap, lose the answer', 'pay and lose the answer'),
        { text: 'Cancel', style: 'cancel', onPress: cancel },
      ],
      { onDismiss: cancel },
    );
  });

async function confirm(payment: Payment): Promise<PaymentAnswer> {
  const { clientSecret, tap: outcome } = payment;
  if (outcome === 'pay and lose the answer') payment.tap = 'pay'; // only once
  const { paymentIntent, error } = await askProvider('confirm', { clientSecret, outcome });
  if (paymentIntent) return { paymentIntent: withStatus(payment, paymentIntent.status) };
  return outcome === 'decline'
    ? failure('DECLINED_BY_STRIPE_API', error.message, withStatus(payment, 'RequiresPaymentMethod'))
    : failure('STRIPE_API_CONNECTION_ERROR', error.message);
}
