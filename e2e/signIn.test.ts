import assert from 'node:assert/strict';
import { test } from 'node:test';
import { journey } from './app';
import { logIn, signInWithPin } from './steps';

test('somebody signs in by the login page, and is still signed in after a restart', () =>
  journey(
    async ({ page, open }) => {
      await open('/');
      await page.getByRole('button', { name: 'Login or Sign up' }).click();
      await logIn(page, 'ada', 'a wrong one');
      await page.frameLocator('iframe').getByRole('alert').filter({ hasText: /\w/ }).waitFor();
      await logIn(page, 'ada');
      await page.waitForURL('**/startOnboarding');

      const account = page.waitForResponse('**/accounts.getAccount*');
      await open('/');
      assert.equal((await account).status(), 200);
    },
    { firstRun: true },
  ));

test('door staff come in with the code of their event, and start at its page from then on', () =>
  journey(async ({ page, open }) => {
    await open('/account');
    await signInWithPin(page, 'NOBODY');
    await page.getByText("That code doesn't open any event.").waitFor();
    await page.getByLabel('Confirmation code').fill('DOOR01');
    await page.waitForURL(/\/groups\/\w+\/event\/\w+$/);
    const eventPage = page.url();
    assert.equal(await page.getByRole('tab').count(), 0);

    await open('/');
    await page.waitForURL(eventPage);
  }));

test('after a logout nothing of the person is left on the device', () =>
  journey(async ({ page, open, signInAs }) => {
    const stored = () => page.evaluate(() => ({ ...localStorage, ...sessionStorage }));
    const keptTickets = () => Object.keys(localStorage).some((key) => key.endsWith('upcoming-orders'));
    const firstAnswer = page.waitForResponse('**/trpc/**');
    await open('/home');
    await firstAnswer;
    const before = await stored();

    await signInAs('ada');
    await open('/orders');
    await page.waitForFunction(keptTickets);
    await open('/account/accountSettings');
    await page.getByRole('button', { name: 'Logout' }).click();
    await page.getByRole('button', { name: 'Log out' }).click();
    await page.waitForURL('**/home');
    assert.deepEqual(await stored(), before);
    assert.deepEqual(await page.context().cookies(), []);
  }));
