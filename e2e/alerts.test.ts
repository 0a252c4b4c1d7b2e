import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { notificationsOf } from '../server/world/notifications/notifications';
import { accountIdOf } from '../server/world/sample/ids';
import { journey } from './app';
import { button, press, see } from './steps';

async function until(page: Page, isTrue: () => boolean, step?: () => Promise<void>) {
  for (let tries = 0; tries < 300 && !isTrue(); tries++) {
    await step?.();
    // Timed by the page: a busy one would take many steps as one.
    await page.evaluate('new Promise((resolve) => setTimeout(resolve, 100))');
  }
  assert.ok(isTrue(), String(isTrue));
}

test('who follows an organization gets its texts, until they reply "STOP"', () =>
  journey(async ({ page, context, open, signInAs, intercept }) => {
    let isRefused = true;
    await intercept('optIns.createGroupOptIn', (route, answer) => (isRefused ? route.abort() : answer()));
    await signInAs('ben');
    await open('/g/harbour-nights');
    await press(page, 'Follow');
    await press(page, 'Enable notifications');
    await see(page, 'Check your connection and try again.');

    isRefused = false;
    await press(page, 'Following');
    await press(page, 'Unfollow');
    await press(page, 'Follow');
    const created = page.waitForResponse(/createGroupOptIn/);
    await press(page, 'Enable notifications');
    await created;

    await open('/account/accountSettings');
    await press(page, /Alert Preferences/);
    await see(page, 'Subscribed');
    await press(page, /Harbour Nights/);
    const alerts = page.getByRole('switch', { name: 'SMS Alerts' });
    await alerts.waitFor();

    const outbox = await context.newPage();
    await outbox.goto('http://localhost:4000/dev/outbox');
    await outbox.getByLabel('From').selectOption({ label: 'Ben' });
    await outbox.getByLabel(/^To/).selectOption({ label: 'Harbour Nights' });
    await press(outbox, 'STOP');
    await see(outbox, 'Texted "STOP"');

    await alerts.click();
    await see(page, 'Resubscribe via SMS');
    assert.equal(await alerts.count(), 0);
  }));

test('a push shows, opens its page, and reaches only who is signed in', () =>
  journey(
    async ({ page, context, open, signInAs, server }) => {
      const holder = () => server.world.pushTokens.at(0)?.holderId;
      const pushPage = await context.newPage();
      async function push(to: string, arrival: string, fields: Record<string, string> = {}) {
        await pushPage.goto('http://localhost:4000/dev/push');
        await pushPage.getByLabel(/^To/).selectOption(accountIdOf(to));
        for (const [label, value] of Object.entries(fields)) await pushPage.getByLabel(label).fill(value);
        await press(pushPage, arrival);
        return pushPage.getByRole('status').innerText();
      }

      await signInAs('ada');
      await until(page, () => holder() === accountIdOf('ada'));
      await push('ada', 'Starts the app', { Identifier: 'first' });
      await page.waitForURL('**/e/neon-harbour');
      await until(page, () => server.world.sentPushes[0].status === 'opened');
      await push('ada', 'Tapped', { Identifier: 'first' });
      await push('ada', 'Received', { Title: 'For Ada' });
      await see(page, 'For Ada');
      await page.goBack();
      await page.waitForURL('**/home');

      await open('/account/accountSettings');
      await press(page, /Logout/);
      await press(page, 'Log out');
      await page.waitForURL('**/home');
      assert.equal(await push('ada', 'Received'), 'No browser is registered for this person.');

      await signInAs('ben');
      await until(page, () => holder() === accountIdOf('ben'));
      await push('ben', 'Received', { Title: 'For Ben' });
      await see(page, 'For Ben');
    },
    { pushToken: 'phone' },
  ));

test('notifications count as read once they have been on the screen, and the dot goes', () =>
  journey(async ({ page, open, signInAs, server }) => {
    const unseen = () => notificationsOf(server.world, accountIdOf('ada')).unseen.length;
    await signInAs('ada');
    await open('/account');
    await press(page, 'Notifications, some unread');
    await until(page, () => unseen() < 20);
    assert.ok(unseen() >= 8, 'Twelve rows fit above the tab bar');

    await page.mouse.move(200, 400);
    const scroll = () => page.mouse.wheel(0, 40);
    await until(page, () => unseen() === 0, scroll);
    await see(page, 'New');
    await page.goBack();
    await button(page, 'Notifications').waitFor();
  }));
