import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SAMPLE_PASSWORD } from '../server/world/sample/people';
import { journey } from './app';
import { openTab, tapTwice } from './steps';

test('the phone number changes with both codes from the outbox, after a mistyped number and a mistyped code', () =>
  journey(async ({ page, open, signInAs, server }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name });
    const codesFor = (phone: string) =>
      server.world.outbox.flatMap(({ to, body }) => (to === phone && /^\d{6}/.exec(body)?.[0]) || []);
    const sheet = (title: string) => page.getByText(`Confirm Verify ${title} Phone`);
    const enter = (code: string) => page.getByLabel('Confirmation code').fill(code);
    async function proveCurrentNumber() {
      await tapTwice(page, 'Done');
      await sheet('Current').waitFor();
      await page.locator('[aria-label="Confirmation code"]:focus').waitFor();
      await enter(codesFor('+12125550141')[0]);
      await sheet('New').waitFor();
      await sheet('Current').waitFor({ state: 'detached' });
    }

    await signInAs('ada');
    await open('/account');
    await button('Settings').click();
    await button(/^Phone/).click();
    await page.getByRole('textbox', { name: 'New Phone' }).fill('+12125550107');
    await proveCurrentNumber();
    await page.keyboard.press('Escape');
    await sheet('New').waitFor({ state: 'detached' });

    await page.getByRole('textbox', { name: 'New Phone' }).fill('+12125550108');
    await proveCurrentNumber();
    const [code] = codesFor('+12125550108');
    await enter(code === '000000' ? '000001' : '000000');
    await page.getByText('That is not the code we sent to your new number.').waitFor();
    await sheet('New').waitFor({ state: 'detached' });

    await proveCurrentNumber();
    await enter(code);
    await page.getByText('Verified +12125550108').waitFor();
    assert.deepEqual(
      ['+12125550141', '+12125550108'].map((phone) => codesFor(phone).length),
      [1, 1],
    );
    await page.goBack();
    await button(/^Phone \+1 212 555 0108/).waitFor();
  }));

test('a sheet goes with its screen, also when Back comes before it has risen', () =>
  journey(async ({ page, open, signInAs }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name });
    await signInAs('ada');
    await open('/account');
    await button('Settings').click();
    await button(/^Phone/).click();
    await page.getByRole('textbox', { name: 'New Phone' }).fill('+12125550107');
    await page.evaluate(() => {
      const observer = new MutationObserver(() => {
        if (!document.body.textContent?.includes('Verify Current Phone')) return;
        observer.disconnect();
        history.back();
      });
      observer.observe(document.body, { childList: true, subtree: true });
    });
    await button('Done').click();
    await button(/^Phone/).click();
    await page.getByText('Verify Current Phone').waitFor({ state: 'detached' });
  }));

test('who signs in from a link arrives at it, mends a refused name with one more press, and is back at the profile', () =>
  journey(async ({ page, open }) => {
    const save = page.getByRole('button', { name: 'Save', exact: true });
    await open('/account/editProfile/changeName');
    await page.getByRole('button', { name: 'Login or Sign up' }).click();
    const login = page.frameLocator('iframe');
    await login.getByLabel(/mail/i).first().fill('ada@example.com');
    await login
      .getByLabel(/password/i)
      .first()
      .fill(SAMPLE_PASSWORD);
    await login.getByRole('button', { name: /log in/i }).click();

    await page.getByLabel('First Name').fill('');
    await save.click();
    await page.getByText('Please enter a name.').waitFor();
    await page.getByLabel('First Name').fill('Adaeze');
    await save.click();
    await page.waitForURL('**/account/editProfile');
    await page.getByRole('button', { name: 'Name Adaeze Okafor' }).waitFor();
  }));

test('a press on the tab that shows leads back to the top of the tickets and of the profile', () =>
  journey(async ({ page, signInAs }) => {
    const isScrolled = () => Array.from(document.querySelectorAll('div')).some(({ scrollTop }) => scrollTop > 0);
    const isAtTop = () => Array.from(document.querySelectorAll('div')).every(({ scrollTop }) => scrollTop === 0);

    await signInAs('dan');
    for (const [tab, row] of [
      ['Tickets', 'Your tickets'],
      ['Profile', 'Your Next Event'],
    ]) {
      await openTab(page, tab);
      await page.getByText(row).first().hover();
      await page.mouse.wheel(0, 300);
      await page.waitForFunction(isScrolled);
      await openTab(page, tab);
      await page.waitForFunction(isAtTop);
    }
  }));
