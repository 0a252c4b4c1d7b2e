import assert from 'node:assert/strict';
import { test } from 'node:test';
import { journey } from './app';
import { readCode } from './readCode';

test('at the door the code is two presses away, also without a network', () =>
  journey(async ({ page, context, server, open, signInAs }) => {
    await signInAs('ada');
    const isKept = () => Object.keys(localStorage).some((key) => key.endsWith('upcoming-orders'));
    await page.waitForFunction(isKept);
    await context.route(/:4000\//, (route) => route.abort('internetdisconnected'));
    await open('/home');

    await page.getByRole('tab', { name: 'Tickets' }).click();
    await page.getByText('Neon Harbour').first().click();
    const code = page.getByRole('img', { name: 'QR code' });
    await code.waitFor();
    const orderId = (await readCode(page)).split('/').at(-1) ?? '';
    const { accountId } = server.world.orders.get(orderId) ?? {};
    assert.equal(server.world.accounts.get(accountId ?? '')?.username, 'ada');
  }));
