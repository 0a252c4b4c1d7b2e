import assert from 'node:assert/strict';
import { test } from 'node:test';
import { sampleRecords } from '../server/test/sampleRecords';
import { type Journey, journey } from './app';
import { button, finishPayoutOnboarding, hold, openTab, press, see } from './steps';

async function openFinances({ page, server, open, signInAs }: Journey, url: string) {
  const groupId = sampleRecords(() => server.world).group(url)._id;
  await signInAs('olivia');
  await open(`/groups/${groupId}/finance`);
  await openTab(page, 'Organize'); // which leads home also from a page that was opened by its address
  await press(page, /^Manage Finances/);
  await see(page, 'Transfers');
  return () => server.world.payoutAccounts.get(groupId);
}

test('a slow transfer, pressed twice and closed on its way, moves the amount on the screen once', () =>
  journey(async (walk) => {
    const { page, intercept } = walk;
    const books = await openFinances(walk, 'harbour-nights');
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    await intercept('groups.transferBalance', (_, answer) => released.then(answer));

    await press(page, 'Transfer Balance');
    await page.getByText('Instant Deposit ($20 min.)').click();
    await see(page, 'Fee • $40.00');
    await page.getByLabel('Amount').click();
    for (const key of ['Backspace', 'Backspace', 'Backspace', '1', '0', 'x', '0']) await page.keyboard.press(key);
    await button(page, 'Transfer $95.00').dblclick();
    await see(page, 'Processing');
    await page.keyboard.press('Escape');
    await page.getByText('Processing').waitFor({ state: 'detached' });
    await press(page, 'Transfer Balance');
    await see(page, 'Processing');

    release();
    await see(page, 'Transfer Successful');
    await see(page, '$1,134.56');
    await press(page, 'Close');
    await press(page, 'Transfer Balance');
    await see(page, 'Transfer $1,134.56');
    const sent = books()?.payouts.flatMap(({ requestId, cents }) => (requestId ? cents : []));
    assert.deepEqual(sent, [10_000]);
  }));

test('a German organizer finishes the onboarding and adds a bank account, whose number the server never sees', () =>
  journey(async (walk) => {
    const { page, server } = walk;
    const requests: string[] = [];
    page.on('request', (request) => requests.push(request.url() + request.postData()));
    const codes = () => server.world.outbox.flatMap(({ body }) => /^\d{6}/.exec(body) ?? []);
    const confirm = async (code: string) => {
      await page.getByLabel('Confirmation code').fill(code);
      await press(page, 'Confirm');
    };

    await openFinances(walk, 'gleis-neun');
    await press(page, 'View Required Info');
    await press(page, 'Submit');
    await finishPayoutOnboarding(page);

    await press(page, 'Add Bank Account');
    await press(page, 'Done');
    await see(page, 'Account name is required');
    await page.getByLabel('Account Holder Name').fill('Olivia Brandt');
    await page.getByLabel('IBAN').fill('DE89370400440532013000');
    await button(page, 'Done').dblclick();
    await see(page, 'Verification Required');
    assert.equal(codes().length, 1);

    const [first] = codes();
    await confirm(first === '000000' ? '111111' : '000000');
    await see(page, 'Failed to add a bank account');
    assert.equal(await page.getByLabel('IBAN').inputValue(), 'DE89370400440532013000');
    await press(page, 'Done');
    await see(page, 'Verification Required');
    await press(page, 'Back');
    assert.equal(await page.getByLabel('IBAN').inputValue(), 'DE89370400440532013000');
    await press(page, 'Done');
    await see(page, 'Verification Required');
    await confirm(codes().at(-1) ?? first);
    await see(page, 'Bank •• 3000');
    await page.getByLabel('Transfers: Enabled').waitFor();
    assert.ok(!requests.some((request) => request.includes('0532013000')));
  }));

test('a bank account is removed by holding, and that is one step back', () =>
  journey(async (walk) => {
    const { page } = walk;
    await openFinances(walk, 'harbour-nights');
    await press(page, /^East River Credit Union/);
    await hold(page, 'Hold to Delete Bank Account', 2500);
    await see(page, 'Payout Method Removed');
    await see(page, 'Ferry Savings');
    await page.getByText('East River Credit Union').first().waitFor({ state: 'detached' });
    await press(page, 'Back');
    await see(page, 'Manage Finances');
  }));
