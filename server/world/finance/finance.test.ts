import { STAND_IN_BANK_TOKEN, STAND_IN_CARDS, type TransferType } from '@/domain';
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { minutesFromNow } from '../instants';
import { payForReturns, startReturn } from '../orders/returns';
import { addOrder, tickets } from '../sample/orders/addOrder';
import { payoutAccountOf } from './balance';

let app: App;
let owner: ReturnType<typeof callAs>;
beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
  owner = callAs(app, 'olivia');
});

const sample = sampleRecords(() => app.world);
const of = (url = 'harbour-nights') => ({ groupId: sample.group(url)._id });
const books = (url?: string) => payoutAccountOf(app.world, of(url).groupId);
const finance = (url?: string) => owner.groups.getGroupFinance.query(of(url));
const financials = (url: string) => owner.groups.getGroupForFinancials.query(of(url));
const transfer = (
  amount: number,
  type: TransferType,
  { url = 'harbour-nights', requestId = undefined as string | undefined } = {},
) => owner.groups.transferBalance.mutate({ ...of(url), amount, type, requestId });

async function balances(url?: string) {
  const { balance, instantAvailableBalance, pendingBalance } = await finance(url);
  return [balance, instantAvailableBalance, pendingBalance];
}

describe('the balance', () => {
  test('follows a sale, a payout and a refund to the cent, also below 0', async () => {
    expect(await balances()).toEqual(['$1,234.56', '$800.00', '$310.00']);
    const cart = await owner.tapToPay.createTapToPayCart.mutate({
      eventId: sample.event('neon-harbour')._id,
      items: [{ resourceType: 'ticket', resourceId: sample.ticket('neon-harbour', 'General').id, quantity: 2 }],
    });
    await owner.checkout.getCheckoutSummary.query(cart);
    const options = { manual_card_entry_payment_method_id: STAND_IN_CARDS.good };
    await owner.checkout.updateCartWithPaymentIntent.mutate({ ...cart, options });
    await owner.checkout.getOrderByCartId.query(cart);
    expect((await finance()).balanceNumber).toBe(1270.56);

    await transfer(1270.56, 'standard');
    expect(await balances()).toEqual(['$0.00', '$310.00', '$310.00']);

    const order = sample.order('tess-oconnor', 'neon-harbour');
    startReturn(app.world, order, order.tickets[0]);
    Object.assign(order.tickets[0].returned ?? {}, { status: 'completed' });
    await payForReturns(app.world);
    expect(await balances()).toEqual(['-$18.00', '$292.00', '$310.00']);
  });

  test('what was pending becomes available, and a payout on its way arrives', async () => {
    Object.assign(books().clearing ?? {}, { until: minutesFromNow(-1) });
    books().payouts[0].arrivesAt = minutesFromNow(-1);
    const { balance, payouts } = await finance();
    expect(balance).toBe('$1,544.56');
    expect(payouts.map(({ status }) => status)).toEqual(['PAID', 'IN TRANSIT', 'PAID', 'FAILED', 'CANCELED']);
  });
});

describe('a transfer', () => {
  test.each([
    [20.1, undefined, 19.09],
    [100, 0.07, 93],
    [100, 2, 95],
  ])('of %d at once, with the own rate %s, brings %d', async (amount, instantPayoutFee, net) => {
    books().instantPayoutFee = instantPayoutFee;
    await transfer(amount, 'instant');
    const { payouts, balanceNumber, instantAvailableBalanceNumber } = await finance();
    expect(payouts[0]).toMatchObject({ amount: net, status: 'PAID' });
    expect(balanceNumber).toBeCloseTo(1234.56 - amount);
    expect(instantAvailableBalanceNumber).toBeCloseTo(800 - amount);
  });

  test.each<[number, TransferType, string]>([
    [1234.57, 'standard', 'harbour-nights'],
    [0, 'standard', 'harbour-nights'],
    [-5, 'standard', 'harbour-nights'],
    [10.001, 'standard', 'harbour-nights'],
    [19.99, 'instant', 'harbour-nights'],
    [800.01, 'instant', 'harbour-nights'],
    [100, 'instant', 'great-lakes-social'],
    [100, 'standard', 'great-lakes-social'],
  ])('of %d, %s, by %s is refused', async (amount, type, url) => {
    const before = await finance(url);
    expect(await refusalOf(transfer(amount, type, { url }))).toBe('BAD_REQUEST');
    expect(await finance(url)).toEqual(before);
  });

  test('in forints is whole', async () => {
    Object.assign(sample.group('harbour-nights'), { currency: 'HUF', country: 'HU' });
    expect(await refusalOf(transfer(100.5, 'standard'))).toBe('BAD_REQUEST');
    expect(await refusalOf(transfer(100, 'standard'))).toBeUndefined();
  });

  test('is refused while payouts are off', async () => {
    sample.group('harbour-nights').canInitiatePayouts = false;
    await expect(transfer(5, 'standard')).rejects.toThrow('not enabled');
  });

  test('at once draws on the pending balance, never twice on the same money', async () => {
    const url = 'great-lakes-social';
    sample.group(url).verified = true;
    const refusals = await Promise.all([1, 2].map(() => refusalOf(transfer(100, 'instant', { url }))));
    expect(refusals.sort()).toEqual(['BAD_REQUEST', undefined]);
    expect(await balances(url)).toEqual(['$0.00', '$50.00', '$50.00']);
  });

  test('that is asked for again gets its first answer', async () => {
    const send = () => transfer(1234.56, 'standard', { requestId: 'first' });
    expect(await send()).toEqual(await send());
    expect((await finance()).payouts).toHaveLength(6);
  });
});

describe('a new organization', () => {
  const url = 'gleis-neun';
  const token = `${STAND_IN_BANK_TOKEN}3000_one`;
  const link = (redirectUrl = '/closeWebView') =>
    owner.groups.createStripeOnboardingLink.mutate({ ...of(url), redirectUrl });
  const finish = (address: string) => app.handle(new Request(address, { method: 'POST' }));
  const add = (twoFactorCode: string, bankToken = token) =>
    owner.groups.addPaymentMethod.mutate({ ...of(url), token: bankToken, twoFactorCode });

  async function newCode() {
    await owner.auth.sendTwoFactorAuthCode.mutate({ authIntention: 'add_bank_account' });
    return [...app.world.codes.values()].at(-1)?.code ?? '';
  }

  test('sells after its onboarding, and pays out once it has a bank account', async () => {
    await expect(add(await newCode())).rejects.toThrow('Complete financial onboarding');
    const address = await link();
    await app.handle(new Request(address));
    expect(await financials(url)).toMatchObject({ canAcceptPayments: false });

    await finish(address);
    expect(await financials(url)).toMatchObject({
      canAcceptPayments: true,
      canInitiatePayouts: false,
      needsStripeOnboarding: false,
    });
    await add(await newCode());
    expect(await financials(url)).toMatchObject({ canInitiatePayouts: true });
    expect((await finance(url)).payoutMethods).toMatchObject([{ last4: '3000', isDefault: true }]);

    addOrder(app.world, { accountId: sample.account('ada')._id, ...tickets('nachtzug', { Entry: 3 }) });
    expect(await balances(url)).toEqual(['€45.00', '€0.00', '€0.00']);
    await transfer(45, 'standard', { url });
    expect(await finance(url)).toMatchObject({ balance: '€0.00', payouts: [{ amount: 45, status: 'PENDING' }] });
  });

  test('a token and a code work once, and a wrong code costs no token', async () => {
    await finish(await link());
    const code = await newCode();
    await expect(add('wrong')).rejects.toThrow('not the code');
    await expect(add(code, 'btok_made_up')).rejects.toThrow('bank details');
    await add(code);
    await expect(add(code, `${STAND_IN_BANK_TOKEN}4000_two`)).rejects.toThrow('no longer valid');
    // The press is repeated because its answer got lost.
    await add(code);
    expect(books(url).methods).toHaveLength(1);
  });

  test('its link leads back to this site only, runs out, and lifts no block', async () => {
    for (const elsewhere of ['https://evil.example', '//evil.example', '/\\evil.example', 'javascript:alert(1)']) {
      expect(await refusalOf(link(elsewhere))).toBe('BAD_REQUEST');
    }
    const address = await link();
    sample.group(url).needsStripeOnboarding = false;
    await finish(address);
    expect(sample.group(url).canAcceptPayments).toBe(false);

    for (const known of app.world.onboardingLinks.values()) known.expiresAt = minutesFromNow(-1);
    expect((await finish(address)).status).toBe(404);
  });
});

test('there is always one default method: a bank account, which stays', async () => {
  const { setDefaultPayoutMethod, removePayoutMethod } = owner.groups;
  const [first, second, card] = books().methods.map(({ id }) => ({ ...of(), payoutMethodId: id }));
  const foreign = { ...of(), payoutMethodId: books('low-tide-collective').methods[0].id };

  expect(await refusalOf(setDefaultPayoutMethod.mutate(card))).toBe('BAD_REQUEST');
  expect(await refusalOf(removePayoutMethod.mutate(first))).toBe('BAD_REQUEST');
  expect(await refusalOf(removePayoutMethod.mutate(foreign))).toBe('NOT_FOUND');
  await setDefaultPayoutMethod.mutate(second);
  await removePayoutMethod.mutate(first);
  expect(books().methods).toMatchObject([
    { id: second.payoutMethodId, isDefault: true },
    { id: card.payoutMethodId, isDefault: false },
  ]);
});

test.each(['walt', 'ben', 'DOOR01'])('%s reaches none of the money', async (who) => {
  const { groups } = callAs(app, who);
  const method = { ...of(), payoutMethodId: books().methods[1].id };
  const calls = [
    groups.getGroupFinance.query(of()),
    groups.getGroupForFinancials.query(of()),
    groups.createStripeOnboardingLink.mutate({ ...of(), redirectUrl: '/closeWebView' }),
    groups.transferBalance.mutate({ ...of(), amount: 5, type: 'standard' }),
    groups.addPaymentMethod.mutate({ ...of(), token: 'any', twoFactorCode: '123456' }),
    groups.setDefaultPayoutMethod.mutate(method),
    groups.removePayoutMethod.mutate(method),
  ];
  expect(await Promise.all(calls.map(refusalOf))).toEqual(calls.map(() => 'FORBIDDEN'));
});
