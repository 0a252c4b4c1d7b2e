import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { App } from '../server/app';
import { type Journey, journey } from './app';
import { readCode } from './readCode';
import { button, logIn, press, see, tapTwice } from './steps';

/** Remembers the sample world's payments and orders, and tells what has come since. */
function watchTill({ world }: App) {
  const { records } = world.standInPayments;
  const before = new Set([...records.keys(), ...world.orders.keys()]);
  const isNew = ([key]: [string, unknown]) => !before.has(key);
  return () => ({
    paidCents: [...records].filter(isNew).flatMap(([, { status, cents }]) => (status === 'paid' ? cents : [])),
    orders: [...world.orders].filter(isNew).length,
  });
}

/** From the event page to the payment sheet, with two tickets. */
async function chooseTwoTickets({ page, open, signInAs }: Journey) {
  await signInAs('ben');
  await open('/e/neon-harbour');
  await page.getByRole('button', { name: 'Buy tickets from $20.00' }).click();
  const more = page.getByRole('button', { name: /increase/i }).first();
  await more.click();
  await more.click();
  await page.getByRole('button', { name: 'Checkout – $40.00' }).click();
  await page.getByRole('button', { name: 'Purchase tickets' }).click();
}

const seeReceipt = (page: Page) => page.getByText("YOU'RE GOING").first().waitFor();

test('two tickets are bought, and their code is on the screen', () =>
  journey(async (walk) => {
    const { page, server } = walk;
    const till = watchTill(server);
    await chooseTwoTickets(walk);
    await press(page, 'Pay');
    await seeReceipt(page);
    assert.deepEqual(till(), { paidCents: [4000], orders: 1 });

    await press(page, 'View Tickets');
    await page.getByText('Your Order').waitFor();
    await page.waitForTimeout(2500); // nothing that the receipt still has to say may cover the code
    const orderId = (await readCode(page)).split('/').at(-1);
    assert.ok(orderId && server.world.orders.has(orderId), `The code leads to "${orderId}"`);
  }));

test('a declined card costs nothing, and the next try pays once', () =>
  journey(async (walk) => {
    const { page, server } = walk;
    const till = watchTill(server);
    await chooseTwoTickets(walk);
    await press(page, 'Decline');
    await page.getByText('Your card was declined.').waitFor();
    await press(page, 'Cancel');
    assert.deepEqual(till(), { paidCents: [], orders: 0 });

    await page.getByLabel('Promo code').fill('NOPE');
    await press(page, 'Enter');
    await see(page, 'Invalid or expired promo code');
    // Before the message goes by itself, and where it would lie.
    await button(page, 'Purchase tickets').click({ position: { x: 180, y: 42 }, timeout: 2500 });
    await press(page, 'Pay');
    await seeReceipt(page);
    assert.deepEqual(till(), { paidCents: [4000], orders: 1 });
  }));

test('a payment whose answer is lost still ends in tickets, also without a network for a while', () =>
  journey(async (walk) => {
    const { page, server, intercept } = walk;
    const till = watchTill(server);
    await chooseTwoTickets(walk);
    let lost = 0;
    await intercept('checkout.getOrderByCartId', (route, answer) => (lost++ < 3 ? route.abort() : answer()));
    await page.route('**/*.js', (route) => route.abort()); // no further code of the app comes either
    await press(page, 'Pay, lose the answer');
    await page.getByText('SECURING ORDER').first().waitFor();
    await seeReceipt(page);
    assert.deepEqual(till(), { paidCents: [4000], orders: 1 });
  }));

test('who is signed out while paying signs in again, and has the tickets', () =>
  journey(async (walk) => {
    const { page, server } = walk;
    const till = watchTill(server);
    const call = page.waitForRequest('**/checkout.createCart');
    await chooseTwoTickets(walk);
    const token = (await call).headers()['x-jwt-token'];
    await page.getByRole('button', { name: 'Pay', exact: true }).waitFor();
    await server.handle(
      new Request('http://localhost:4000/dev/revoke', { method: 'POST', body: JSON.stringify({ token }) }),
    );
    await press(page, 'Pay');

    await page.getByRole('button', { name: 'Login or Sign up' }).click();
    await logIn(page, 'ben');
    await seeReceipt(page);
    assert.deepEqual(till(), { paidCents: [4000], orders: 1 });
  }));

test('an RSVP takes one press', () =>
  journey(async ({ page, open, signInAs, server }) => {
    const till = watchTill(server);
    await signInAs('ben');
    await open('/e/rooftop-rsvp');
    await press(page, 'RSVP');
    await seeReceipt(page);
    assert.deepEqual(till(), { paidCents: [], orders: 1 });
  }));

test('a double tap takes one step, and analytics learn of each step with the link that led there', () =>
  journey(async ({ page, server, open, signInAs, watchAnalytics }) => {
    const till = watchTill(server);
    const tracked = await watchAnalytics();
    await signInAs('ben');
    await open('/e/neon-harbour?t=flyer&a=friend');
    await press(page, 'Buy tickets from $20.00');
    await press(page, 'Increase General');
    await tapTwice(page, /^Checkout/);
    await page.getByText('Total Due').waitFor();
    await tapTwice(page, 'Purchase ticket');
    await page.getByRole('button', { name: 'Pay', exact: true }).click({ trial: true });
    assert.deepEqual(till(), { paidCents: [], orders: 0 });
    await press(page, 'Pay');
    await seeReceipt(page);

    const steps = (await tracked()).filter(({ event }) => /Checkout Button|Purchase Tickets/.test(event));
    assert.deepEqual(
      steps.map(({ event, properties: { t, a, url } }) => [event, t, a, url]),
      [
        ['Mobile-  Checkout Button Clicked-  Event Page', 'flyer', 'friend', 'neon-harbour'],
        ['Mobile-  Purchase Tickets Clicked-  Event Page Checkout', 'flyer', 'friend', 'neon-harbour'],
      ],
    );
    assert.equal(steps[0].properties.totalPrice, 20);
  }));

test("the browser's Back takes the login page and the choice of maps along", () =>
  journey(async ({ page, open }) => {
    await open('/series/tuesday-jazz-nights');
    for (const [button, layer] of [
      [/^Save event/, page.getByRole('dialog', { name: 'Login or Sign up' })],
      [/map/i, page.getByText('Open in Apple Maps')],
    ] as const) {
      await page.getByText('Tuesday Jazz Night', { exact: true }).first().click();
      await page.getByRole('button', { name: button }).first().click();
      await layer.click({ trial: true }); // a sheet that is still rising ignores everything
      await page.evaluate('history.back()');
      await layer.waitFor({ state: 'hidden' });
    }
  }));
