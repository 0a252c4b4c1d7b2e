import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { World } from '../server/world/world';
import { inNewYork, journey } from './app';
import { readCode } from './readCode';
import {
  answer,
  chooseThreeCategories,
  describeEvent,
  finishPayoutOnboarding,
  openTab,
  press,
  see,
  signInWithPin,
  signUp,
} from './steps';

const EVENT = 'Midsummer Pier';
const FINNS_PHONE = '2125550108';

async function pressAll(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await press(page, name);
}

async function createEvent(page: Page) {
  await openTab(page, 'Organize');
  await press(page, 'Sell tickets');
  await describeEvent(page, EVENT);
  await page.getByRole('switch', { name: /activity/i }).click();
  await press(page, 'Save');
  await page.getByLabel('Organization name').pressSequentially('Ben Presents');
  await pressAll(page, 'Continue', 'Enable Ticket Sales');
}

async function setUpPayments(page: Page, { outbox }: World) {
  await pressAll(page, 'View Required Info', 'Submit');
  await finishPayoutOnboarding(page);

  await press(page, 'Add Bank Account');
  await page.getByLabel('Account Holder Name').fill('Ben');
  await page.getByLabel('Routing Number').fill('110000000');
  await page.getByLabel('Account Number').fill('000123456789');
  await press(page, 'Done');
  await see(page, 'Verification Required');
  await page.getByLabel('Confirmation code').fill(outbox.at(-1)?.body.slice(0, 6) ?? '');
  await press(page, 'Confirm');
  await see(page, 'Bank •• 6789');

  await pressAll(page, 'Back', 'Manage In-Person Payments');
  await page.getByRole('switch').click();
  await pressAll(page, 'Enable Tap to Pay', 'Next', 'Next', 'Next', 'Get Started');
  await page.getByRole('switch', { checked: true }).waitFor();
  await press(page, 'Back');
}

/** Returns the PIN for the door. */
async function launch(page: Page) {
  await pressAll(page, /^View Events/, new RegExp(EVENT));
  await page.getByText('Tap to go live.').click();
  await press(page, 'Go live');
  await page.getByText('Tap to go live.').waitFor({ state: 'detached' });

  await pressAll(page, 'Ticket Scanners', 'Add a PIN');
  const pin = await page
    .getByRole('dialog')
    .getByText(/^[A-Z\d]{6}$/)
    .innerText();
  await press(page, 'Done');
  return pin;
}

async function join(page: Page, world: World) {
  await signUp(page, world, 'Zoe');
  await answer(page, 'want the best events?', "Let's do it");
  await chooseThreeCategories(page);
  await answer(page, 'your city, your world.', 'Continue');
  await answer(page, 'be the first to know.', 'Not now');
  await answer(page, 'tune your feed', 'Not now');
  await answer(page, "don't miss your friends.", 'Share contacts');
  await press(page, 'Allow');
  await answer(page, 'friends on Vexo', 'Continue');
  await answer(page, 'make it yours', 'Continue');
  await page.getByLabel('Date', { exact: true }).pressSequentially('05051990');
  await see(page, 'May 5, 1990');
  await press(page, 'Continue');
  await page.getByRole('textbox', { name: 'Username' }).fill('zoe_out');
  await see(page, 'This handle is available.');
  await press(page, 'Continue');
}

/** Returns the code of the ticket that she keeps. */
async function buyTwoAndSendOne(page: Page) {
  await openTab(page, 'Explore');
  await press(page, /^Search\./);
  await page.getByPlaceholder('Search events, organizations, people..').fill('midsummer');
  await pressAll(page, new RegExp(`^${EVENT}`), /^Buy tickets/, /^Increase/, /^Increase/, 'Checkout – $20.00');
  await pressAll(page, 'Purchase tickets', 'Pay');
  await see(page, 'Stay in the loop');

  await pressAll(page, 'No, email me instead', 'Transfer');
  await page.getByRole('checkbox', { name: 'Default Ticket' }).first().click();
  await press(page, 'Continue');
  await page.getByPlaceholder('Enter phone number').pressSequentially(FINNS_PHONE);
  await page.getByRole('checkbox', { name: /^Invite/ }).click();
  await pressAll(page, 'Continue', "All Good, Let's Send", 'Done', new RegExp(`^${EVENT}.*Your tickets`));
  return readCode(page);
}

/** He has never heard of the app before, and comes by the link in the text. */
async function acceptAndSayHello(page: Page, world: World) {
  const text = world.outbox.findLast(({ to }) => to.endsWith(FINNS_PHONE));
  await page.goto(/http\S+/.exec(text?.body ?? '')?.[0] ?? assert.fail('Finn was not told'));
  await signUp(page, world, 'Finn', FINNS_PHONE);
  await pressAll(page, 'Accept Transfer', 'Yes', 'View Ticket');
  await see(page, 'Your Order');
  const code = await readCode(page);

  await press(page, 'View Event');
  await page.getByText('Start the conversation').click();
  await page.getByPlaceholder('Add a comment').fill('See you there');
  await press(page, 'Send');
  await see(page, 'just now');
  return code;
}

async function workTheDoor(page: Page, pin: string, guests: Record<string, string>) {
  await openTab(page, 'Profile');
  await signInWithPin(page, pin);
  await press(page, 'Scan Tickets');
  for (const [name, code] of Object.entries(guests)) {
    // The field comes back with the camera, once the guest before is in.
    const field = page.getByLabel('Test code');
    await field.click();
    while ((await field.inputValue()) !== code) await field.fill(code);
    await Promise.all([page.waitForResponse(/scan\.scanItems/), field.press('Enter'), see(page, name)]);
  }
  await pressAll(page, 'Back', 'In-Person Payments', /^Increase/, 'Checkout', 'Charge', 'Tap card');
  await see(page, 'Order Confirmed');
}

test('a whole night, from a new organization to its payout', () =>
  journey(async ({ page: organizer, signInAs, server: { world }, anotherPhone }) => {
    const paymentsBefore = world.standInPayments.records.size;
    await signInAs('ben');
    await createEvent(organizer);
    await setUpPayments(organizer, world);
    const pin = await launch(organizer);

    const newcomer = await anotherPhone({ ...inNewYork, firstRun: true });
    await newcomer.open('/');
    await join(newcomer.page, world);
    const Zoe = await buyTwoAndSendOne(newcomer.page);
    await newcomer.context.close();

    const friend = await anotherPhone({ firstRun: true, hasSharedContacts: true });
    const Finn = await acceptAndSayHello(friend.page, world);
    await friend.context.close();

    const event = [...world.events.values()].find(({ name }) => name === EVENT) ?? assert.fail();
    event.startUtc = new Date().toISOString(); // the night has come
    const staff = await anotherPhone(inNewYork);
    await staff.open('/');
    await workTheDoor(staff.page, pin, { Zoe, Finn });

    await press(organizer, 'Back');
    await organizer.getByRole('progressbar', { name: '3 of 3 scanned' }).waitFor();
    await see(organizer, /^\$2(7|6\.73)$/);
    await openTab(organizer, 'Organize');
    await pressAll(organizer, /^Manage Finances/, 'Transfer Balance', 'Transfer $26.73');
    await see(organizer, 'Transfer Successful');

    const { _id: eventId, groupId } = event;
    const orders = [...world.orders.values()].filter((order) => order.eventId === eventId);
    const sum = (amounts: number[] = []) => amounts.reduce((total, cents) => total + cents, 0);
    const payments = [...world.standInPayments.records.values()].slice(paymentsBefore);
    assert.deepEqual(
      {
        paid: sum(payments.map(({ status, cents }) => (status === 'paid' ? cents : 0))),
        fees: sum(orders.flatMap(({ price }) => price.fees.map((fee) => fee.sum))),
        paidOut: sum(world.payoutAccounts.get(groupId)?.payouts.map(({ cents }) => cents)),
      },
      { paid: 3000, fees: 327, paidOut: 2673 },
    );
  }, inNewYork));
