import { randomBytes } from 'node:crypto';
import { STAND_IN_BANK_TOKEN, STAND_IN_CARDS } from '@/domain';
import type { Payment, PaymentProvider, PaymentWish } from './provider';

export type PaymentOutcome = 'pay' | 'decline' | 'pay and lose the answer' | 'cancel';

/** A payment as the provider keeps it. */
type PaymentRecord = Payment & PaymentWish & { refunds: Map<string, number> };

/** What a browser or a phone learns of a payment, in the words of the provider's SDK. */
type SheetAnswer =
  | { paymentIntent: { id: string; amount: number; currency: string; status: string } }
  | { error: { code: 'Failed' | 'Canceled'; message: string } };

const token = (kind: string) => `${kind}_${randomBytes(12).toString('hex')}`;

const BANK_TOKEN = new RegExp(`^${STAND_IN_BANK_TOKEN}([0-9A-Z]{4})_.`);

const MINIMUM_CHARGES: Record<string, number> = { GBP: 30, DKK: 250, AED: 200, MXN: 1000, HUF: 17500 };

const STATUS_NAMES: Record<Payment['status'], string> = {
  unpaid: 'RequiresPaymentMethod',
  processing: 'Processing',
  authorised: 'RequiresCapture',
  paid: 'Succeeded',
  cancelled: 'Canceled',
};

/** Plays the payment provider in memory: the side that the shop talks to, and the sheet in which people pay. */
export function createStandInPayments() {
  const payments = new Map<string, PaymentRecord>();
  const customers = new Map<string, string>();

  function byId(id: string) {
    for (const payment of payments.values()) if (payment.id === id) return payment;
    throw new Error('No such payment');
  }
  const bySecret = (secret: string) => [...payments.values()].find(({ clientSecret }) => clientSecret === secret);
  const view = ({ id, clientSecret, cents, currency, status }: PaymentRecord): Payment => ({
    id,
    clientSecret,
    cents,
    currency,
    status,
  });

  const provider: PaymentProvider = {
    async prepare(wish) {
      const known = payments.get(wish.key);
      if (known?.status === 'unpaid') Object.assign(known, wish);
      if (known) return view(known);
      const id = token('pi');
      const payment: PaymentRecord = {
        ...wish,
        id,
        clientSecret: `${id}_secret_${randomBytes(12).toString('hex')}`,
        status: 'unpaid',
        refunds: new Map(),
      };
      payments.set(wish.key, payment);
      return view(payment);
    },
    async retrieve(id) {
      return view(byId(id));
    },
    async charge({ id, cardId }) {
      const payment = byId(id);
      if (payment.status === 'unpaid' && cardId === STAND_IN_CARDS.good) payment.status = 'paid';
      return view(payment);
    },
    async capture(id) {
      const payment = byId(id);
      if (payment.status === 'authorised') payment.status = 'paid';
      return view(payment);
    },
    async cancel(id) {
      const payment = byId(id);
      if (payment.status === 'unpaid' || payment.status === 'authorised') payment.status = 'cancelled';
      return view(payment);
    },
    async refund({ id, key, cents }) {
      const payment = byId(id);
      const others = [...payment.refunds].reduce((sum, [known, part]) => (known === key ? sum : sum + part), 0);
      if (payment.status !== 'paid' || others + cents > payment.cents) throw new Error('That much was never paid');
      payment.refunds.set(key, cents);
    },
    async openCustomer(accountId) {
      const customerId = customers.get(accountId) ?? token('cus');
      customers.set(accountId, customerId);
      return { customerId, ephemeralKeySecret: token('ek') };
    },
    readerToken: async () => token('pst_test'),
    readerLocation: async (connectId) => `tml_${connectId}`,
    async readBankToken(bankToken) {
      const last4 = BANK_TOKEN.exec(bankToken)?.[1];
      return last4 ? { name: 'Test Bank', last4 } : undefined;
    },
    minimumCharge: (currency) => MINIMUM_CHARGES[currency] ?? 50,
  };

  const answer = ({ id, cents, currency, status }: PaymentRecord): SheetAnswer => ({
    paymentIntent: { id, amount: cents, currency, status: STATUS_NAMES[status] },
  });
  const refuse = (message: string): SheetAnswer => ({ error: { code: 'Failed', message } });

  const sheet = {
    read(clientSecret: string): SheetAnswer {
      const payment = bySecret(clientSecret);
      return payment ? answer(payment) : refuse('No such payment');
    },

    confirm(clientSecret: string, outcome: PaymentOutcome): SheetAnswer {
      const payment = bySecret(clientSecret);
      if (!payment) return refuse('No such payment');
      if (outcome === 'cancel') return { error: { code: 'Canceled', message: 'The payment flow has been canceled' } };
      if (payment.status === 'cancelled') return refuse('This payment has expired. Please start again.');
      if (payment.status === 'unpaid') {
        if (outcome === 'decline') return refuse('Your card was declined.');
        payment.status = payment.isAuthorisationOnly ? 'authorised' : 'paid';
      }
      if (outcome === 'pay and lose the answer') return refuse('The network connection was lost.');
      return answer(payment);
    },
  };

  return { provider, sheet, records: payments };
}

export type StandInPayments = ReturnType<typeof createStandInPayments>;
