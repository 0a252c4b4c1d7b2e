import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { type ReactElement, useState } from 'react';
import { Button } from 'react-native';
import { UNCLEAR_AMOUNT } from '@/domain/money/typedNumbers';
import { FinanceLayout } from '@/features/org-home/FinanceLayout';
import { compose } from '@/platform/other-apps/composer';
import { readCounter } from '@/platform/storage/counters';
import { RefreshControl } from '@/ui/foundation/lists/RefreshControl';
import {
  answered,
  currentAddress,
  gone,
  localServer,
  renderInApp,
  sample,
  signInAs,
  signInWithPin,
} from '../../../test/localServer';
import { tracked } from '../../../test/rudderStack';
import { AddBankAccount } from './AddBankAccount';
import { FinancePage } from './FinancePage';
import { ManagePayoutMethod } from './ManagePayoutMethod';

jest.mock('@/platform/other-apps/composer');
jest.mock('@/services/telemetry/useRudderStack', () => jest.requireActual('../../../test/rudderStack'));

const G1 = 'harbour-nights';
const TRANSFER = 'groups.transferBalance';

const addressOf = (url: string) => `/groups/${sample.group(url)._id}/finance`;
const books = (url = G1) => localServer.world.payoutAccounts.get(sample.group(url)._id) ?? { methods: [], payouts: [] };
const button = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => fireEvent.press(await button(name));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

function open(screenOf: ReactElement, url: string, { file = 'index', rest = '', who = 'olivia' } = {}) {
  signInAs(who);
  renderInApp(screenOf, { route: `groups/[groupId]/finance/${file}`, url: addressOf(url) + rest });
}

async function openTransfer(url = G1, page = <FinancePage />) {
  open(page, url);
  await screen.findByText('Transfers');
  await answered();
  await press('Transfer Balance');
  await screen.findByLabelText('Amount');
}

describe('the page', () => {
  test.each(['groups.getGroupFinance', 'groups.getGroupForFinancials'])(
    'asks for no bank account while %s is on its way or has failed',
    async (procedure) => {
      let fail = () => {};
      const failed = new Promise<void>((resolve) => {
        fail = resolve;
      });
      const mend = localServer.intercept(procedure, () => failed.then(() => Response.error()));
      open(<FinancePage />, 'great-lakes-social');
      await button('Transfer Balance');
      expect(screen.queryByText(/add (a )?bank account|Add Payout Method/i)).toBeNull();

      fail();
      await screen.findByText('Something went wrong');
      expect(screen.queryByText(/add (a )?bank account|Add Payout Method/i)).toBeNull();
      mend();
      await press('Try again');
      await screen.findByText('Lakeshore Bank');
      expect(screen.queryByText('Instant Available Balance')).toBeNull();
    },
  );

  test('writes balances and payouts in one way on a German phone', async () => {
    const locales = getLocales();
    jest.mocked(getLocales).mockReturnValue([{ ...locales[0], languageTag: 'de-DE' }]);
    open(<FinancePage />, G1);
    await screen.findByText('$1.234,56');
    screen.getByText('$1.200,00');
    jest.mocked(getLocales).mockReturnValue(locales);
  });

  test.each(['a press', 'a pull'])('tells that rights are missing, and %s brings them', async (by) => {
    const mend = localServer.cutOff('permissions.hasPermissionsEnabled');
    open(<FinancePage />, G1);
    const retry = await button('Try again');
    mend();
    if (by === 'a press') fireEvent.press(retry);
    else await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    await button('Transfer Balance');
    await button('Add Payout Method');
  });

  test.each([
    [{ needsStripeOnboarding: true }, 'Info Needed Soon', 'Info Needed Soon', 'View Requested Info'],
    [{ needsStripeOnboarding: true, canInitiatePayouts: false }, 'Disabled', 'Info Needed Soon', 'View Required Info'],
    [{ canInitiatePayouts: false }, 'Pending', 'Enabled', 'Contact Support'],
    [{ canAcceptPayments: false }, 'Enabled', 'Disabled', 'Contact Support'],
  ])('with %j has one next step', async (facts, transfers, sales, action) => {
    Object.assign(sample.group(G1), facts);
    open(<FinancePage />, G1);
    await button(action);
    screen.getByLabelText(`Transfers: ${transfers}`);
    screen.getByLabelText(`Sales: ${sales}`);
    expect(screen.getAllByText(/^View Re|^Add Bank Account$|^Contact Support$/)).toHaveLength(1);
  });

  test('explains a pending account, and says so where no mail to support can be written', async () => {
    jest.mocked(compose).mockResolvedValue(false);
    sample.group(G1).canInitiatePayouts = false;
    open(<FinancePage />, G1);
    const contact = await button('Contact Support');
    await act(async () => fireEvent.press(contact));
    await screen.findByText(/^Unable to send mail, please try reaching out to/);
    expect(compose).toHaveBeenCalledWith(expect.stringContaining('?subject=Disabled%20Account%20Status&body=I%20am'));
    await press('Transfers: Pending');
    await screen.findByText('Our team is reviewing your account.');
    await press('OK');
  });

  test('says so when the onboarding is refused', async () => {
    localServer.refuse('groups.createStripeOnboardingLink', 'Not today.');
    open(<FinancePage />, 'gleis-neun');
    await press('View Required Info');
    await screen.findByText(/^• Name\s• Address\s/);
    await press('Submit');
    await screen.findByText('Not today.');
  });

  test('is closed to a doorman', async () => {
    open(<FinancePage />, G1, { who: 'walt' });
    await screen.findByText("Sorry, you don't have permission to view this page.");
  });

  test('asks door staff to sign in', async () => {
    signInWithPin();
    renderInApp(<FinanceLayout />, { route: 'groups/[groupId]/finance/index', url: addressOf(G1) });
    await press('Browse events');
    await waitFor(() => expect(currentAddress()).toBe('/home'));
  });

  test('invites an organization without sales to a first session', async () => {
    const config = { show: true, title: '', mseUrl: 'tuesday-jazz-nights' };
    localServer.world.switches.dynamicConfigs.getting_started_cta_modal = config;
    open(<FinancePage />, 'gleis-neun', { rest: '?showGettingStarted=true' });
    await screen.findByText('Sell Your First Ticket!');
    fireEvent.press((await screen.findAllByText('Tuesday Jazz Night'))[0]);
    await gone('Sell Your First Ticket!');
    expect(currentAddress()).toMatch(/^\/e\/tuesday-jazz/);
  });
});

function Visits() {
  const [visit, setVisit] = useState(0);
  return (
    <>
      <FinancePage key={visit} />
      <Button title="Come back" onPress={() => setVisit(visit + 1)} />
    </>
  );
}

describe('a transfer', () => {
  test('whose answer is lost goes out once, and another amount by itself', async () => {
    books().instantPayoutFee = 0.07;
    await openTransfer();
    fireEvent.press(screen.getByText('7% Fee'));
    await screen.findByText('Fee • $56.00');
    type('Amount', '100');

    const mends = [localServer.loseAnswers(TRANSFER), localServer.cutOff('groups.getGroupFinance')];
    const send = await button('Transfer $93.00');
    act(() => {
      fireEvent.press(send);
      fireEvent.press(send);
    });
    await screen.findByText('Transfer Failed');
    await press('Cancel');
    await answered();
    for (const mend of mends) mend();
    await press('Transfer Balance');
    type('Amount', '50');
    await press('Transfer $50.00');
    await screen.findByText('$50.00 • transferred to Ferry Savings 6789');
    await answered();
    await press('Close');
    await press('Transfer Balance');
    await button('Transfer $1,084.56');
    expect(await readCounter('transferred-balance')).toBe(1);
    const sent = books().payouts.filter(({ requestId }) => requestId);
    expect(sent).toMatchObject([{ cents: 5000 }, { cents: 10_000, feeCents: 700 }]);

    const submitted = 'finance_page_transfer_balance_modal_submitted';
    expect(tracked.mock.calls).toMatchObject([
      ['finance_page_transfer_payment_type_button_clicked', { value: 'instant', fee: 0, payout: 1234.56 }],
      [submitted, { value: 'instant', payout: 100 }],
      [submitted, { value: 'standard', payout: 50 }],
    ]);
  });

  test('moves what was typed, whichever sign the keypad has for the cents', async () => {
    await openTransfer();
    fireEvent(screen.getByLabelText('Amount'), 'focus');
    for (const [text, moved] of [
      ['12,50', '$12.50'],
      ['.5', '$0.50'],
      ['1.234,56', '$1,234.56'],
      ['۱۲٫۵۰', '$12.50'],
    ]) {
      for (let end = 0; end <= text.length; end++) type('Amount', text.slice(0, end));
      expect(await button(`Transfer ${moved}`)).toBeEnabled();
    }
    type('Amount', '1,250');
    screen.getByText(UNCLEAR_AMOUNT);
    expect(await button('Transfer $0.00')).toBeDisabled();
  });

  test('shows the cents of its amount with both digits, whoever has set it', async () => {
    const groupId = sample.group(G1)._id;
    await localServer.as('olivia').groups.transferBalance.mutate({ groupId, amount: 0.06, type: 'standard' });
    await openTransfer();
    const amount = () => screen.getByLabelText('Amount').props.value;
    expect(amount()).toBe('1,234.50');
    for (const [typed, shown] of [
      ['20.10', '20.10'],
      ['20.1', '20.10'],
      ['20.', '20'],
      ['', ''],
    ]) {
      fireEvent(screen.getByLabelText('Amount'), 'focus');
      type('Amount', typed);
      expect(amount()).toBe(typed);
      fireEvent(screen.getByLabelText('Amount'), 'blur');
      expect(amount()).toBe(shown);
    }
  });

  test('that got no answer is no failure once its payout is listed', async () => {
    await openTransfer();
    localServer.loseAnswers(TRANSFER);
    await press('Transfer $1,234.56');
    await screen.findByText('Transfer Successful');
  });

  test('of the same amount is the same one, until its answer has come', async () => {
    await openTransfer();
    const transfer = async () => {
      type('Amount', '100');
      await press('Transfer $100.00');
    };
    const mends = [localServer.loseAnswers(TRANSFER), localServer.cutOff('groups.getGroupFinance')];
    await transfer();
    await screen.findByText('Transfer Failed');
    await press('Cancel');
    await answered();
    for (const mend of mends) mend();
    for (const count of [1, 2]) {
      await press('Transfer Balance');
      await transfer();
      await screen.findByText('$100.00 • transferred to Ferry Savings 6789');
      expect(books().payouts.filter(({ requestId }) => requestId)).toHaveLength(count);
      await answered();
      await press('Close');
    }
  });

  test.each(['Close', 'Cancel'])('that the list has shown after "%s" is not repeated by the next one', async (way) => {
    await openTransfer();
    type('Amount', '100');
    const mends = [localServer.loseAnswers(TRANSFER)];
    if (way === 'Cancel') mends.push(localServer.cutOff('groups.getGroupFinance'));
    await press('Transfer $100.00');
    await press(way);
    await answered();
    for (const mend of mends) mend();
    await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    await screen.findByText('$100.00');

    await press('Transfer Balance');
    type('Amount', '100');
    await press('Transfer $100.00');
    await screen.findByText('$100.00 • transferred to Ferry Savings 6789');
    expect(books().payouts.flatMap(({ requestId, cents }) => (requestId ? cents : []))).toEqual([10_000, 10_000]);
  });

  test('is offered of the balance as it is now, until somebody types an amount', async () => {
    open(<FinancePage />, G1);
    await screen.findByText('Transfers');
    await answered();
    const transferElsewhere = (amount: number) =>
      localServer
        .as('olivia')
        .groups.transferBalance.mutate({ groupId: sample.group(G1)._id, amount, type: 'standard' });
    await transferElsewhere(100);
    await press('Transfer Balance');
    await button('Transfer $1,134.56');

    type('Amount', '50');
    await transferElsewhere(100);
    await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    await screen.findByText('Transfer up to $1,034.56');
    await button('Transfer $50.00');
  });

  test('on its way is still shown after the page was left', async () => {
    await openTransfer(G1, <Visits />);
    const release = localServer.hold(TRANSFER);
    await press('Transfer $1,234.56');
    await screen.findByText('Processing');
    await press('Come back');
    await gone('Processing');
    await press('Transfer Balance');
    await screen.findByText('Processing');
    release();
    await screen.findByText('Estimated Arrival in 2-3 business days');
  });

  test('in forints is a whole amount, and never at once', async () => {
    Object.assign(sample.group(G1), { currency: 'HUF', country: 'HU' });
    await openTransfer();
    await button('Transfer Ft1,234.00');
    expect(screen.queryByText(/Instant/)).toBeNull();
    type('Amount', '100.50');
    await screen.findByText('Payouts in this currency are made in whole amounts.');
    expect(await button('Transfer Ft100.50')).toBeDisabled();
  });

  test('at once is not offered to who may not have it', async () => {
    await openTransfer('great-lakes-social');
    expect(await button('Transfer $142.50')).toBeDisabled();
    fireEvent.press(screen.getByText('2 - 3 Business Days'));
    expect(await button('Transfer $0.00')).toBeDisabled();
  });
});

describe('a payout method', () => {
  const manage = (id: string) => open(<ManagePayoutMethod />, G1, { file: '[payoutMethodId]', rest: `/${id}` });

  test('opens by its link and becomes the default', async () => {
    manage(books().methods[1].id);
    await screen.findByText('•••••• 1116');
    const mend = localServer.refuse('groups.setDefaultPayoutMethod', 'Not today.');
    await press('Make My Default Payout Method');
    await screen.findByText('There was an error setting your default payout method');
    await answered();
    mend();
    await press('Make My Default Payout Method');
    await waitFor(() => expect(currentAddress()).toBe(addressOf(G1)));
    expect(books().methods.map(({ isDefault }) => isDefault)).toEqual([false, true, false]);
  });

  test('shows what a call has done whose answer got lost', async () => {
    manage(books().methods[1].id);
    localServer.loseNextAnswer('groups.setDefaultPayoutMethod');
    await press('Make My Default Payout Method');
    await screen.findByText('Default Payout Method Set');
  });

  test('that is gone leads to the finance page', async () => {
    manage('ba_gone');
    await waitFor(() => expect(currentAddress()).toBe(addressOf(G1)));
  });
});

describe('a new bank account', () => {
  const add = (who?: string) =>
    open(<AddBankAccount />, G1, { file: 'add-bank-account', rest: '/add-bank-account', who });

  test('is not asked of a doorman', async () => {
    add('walt');
    await screen.findByText("Sorry, you don't have permission to view this page.");
  });

  test("is asked for in the words of the organization's country", async () => {
    sample.group(G1).currency = 'GTQ';
    add();
    await screen.findByLabelText('BIC');
    type('IBAN', 'G');
    type('IBAN', '');
    await screen.findByText('Account number is required');
  });
});
