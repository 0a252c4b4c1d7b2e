export type PaymentStatus = 'unpaid' | 'processing' | 'authorised' | 'paid' | 'cancelled';

export type Payment = {
  id: string;
  /** Lets the app show and confirm this one payment. */
  clientSecret: string;
  /** In the currency's smallest unit, as all amounts here. */
  cents: number;
  currency: string;
  status: PaymentStatus;
};

export type PaymentWish = {
  /** An idempotency key: there is one payment for each. */
  key: string;
  cents: number;
  currency: string;
  methods: string[];
  /** Only reserve the amount on the card, until `capture`. */
  isAuthorisationOnly: boolean;
  /** Absent where the card must not be saved. */
  customerId?: string;
};

export type Customer = { customerId: string; ephemeralKeySecret: string };

/** What the shop asks of the company that moves the money. Each answer takes a while, and may fail to come. */
export type PaymentProvider = {
  /** Makes the payment of this key, or corrects it as long as nobody has paid. */
  prepare(wish: PaymentWish): Promise<Payment>;
  retrieve(id: string): Promise<Payment>;
  /** Pays with a card that the app has handed to the provider. A payment whose card is declined stays unpaid. */
  charge(charge: { id: string; cardId: string }): Promise<Payment>;
  /** Takes the reserved amount. */
  capture(id: string): Promise<Payment>;
  /** Ends a payment for good, and frees what it reserved. One that is paid stays paid: the answer tells. */
  cancel(id: string): Promise<Payment>;
  /** Gives back a part of a payment, once for each key. */
  refund(refund: { id: string; key: string; cents: number }): Promise<void>;
  /** The person's saved cards, and a secret that opens them for this checkout. */
  openCustomer(accountId: string): Promise<Customer>;
  /** Lets a phone act as the card reader of an organization's account, and says where that reader stands. */
  readerToken(connectId: string): Promise<string>;
  readerLocation(connectId: string): Promise<string>;
  /** What may be known of the bank account behind a token that the app got from the provider. */
  readBankToken(token: string): Promise<{ name: string; last4: string } | undefined>;
  /** The smallest amount that can be charged. */
  minimumCharge(currency: string): number;
};
