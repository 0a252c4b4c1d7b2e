import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { journey } from './app';
import { button, see } from './steps';

/** Presses Tab until the focus is on something with this name, within as many presses. */
async function tabTo(page: Page, name: RegExp, presses: number) {
  const passed: string[] = [];
  while (passed.length < presses) {
    await page.keyboard.press('Tab');
    passed.push(await page.evaluate("document.activeElement.ariaLabel || document.activeElement.innerText || ''"));
    if (name.test(passed.at(-1) ?? '')) return;
  }
  assert.fail(`No key leads to ${name}, only to ${passed.join(', ')}`);
}

test('a ticket is bought by keys alone, and the way back leads to where they were', () =>
  journey(async ({ page, signInAs }) => {
    await signInAs('ada');
    await see(page, 'Neon Harbour');
    await tabTo(page, /Neon Harbour/, 10);
    for (let times = 0; times < 3; times++) await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    await button(page, /^Buy tickets/).waitFor();
    await page.goBack();
    await page.waitForFunction("document.activeElement.matches('[role=link]:focus-visible')");
    await page.keyboard.press('Enter');

    await button(page, /^Buy tickets/).waitFor();
    await tabTo(page, /^Buy tickets/, 40);
    await page.keyboard.press('Enter');
    await tabTo(page, /^Increase General/, 10);
    await page.keyboard.press('Enter');
    await tabTo(page, /^Checkout/, 10);
    await page.keyboard.press('Enter');
    await page.getByRole('dialog', { name: 'Neon Harbour' }).getByText('Total Due').waitFor();
    await tabTo(page, /^Purchase ticket/, 10);
  }));

test('an address is chosen by keys', () =>
  journey(async ({ page, open, signInAs, server }) => {
    await signInAs('olivia');
    await open(`/create?pendingEventId=${[...server.world.pendingEvents.keys()][1]}`);
    const address = page.getByLabel('Address');
    await address.fill('Pier Hall');
    await see(page, /^Pier Hall, /);
    // The late answer for a longer text takes the place away while the focus is on it.
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    await page.route(/Hallway/, (route) => released.then(() => route.fallback()));
    await page.keyboard.type('way');
    await tabTo(page, /^Pier Hall, /, 1);
    release();
    await page.waitForFunction("document.activeElement.ariaLabel === 'Address'");
    await address.fill('Pier Hall');
    await see(page, /^Pier Hall, /);
    await tabTo(page, /^Pier Hall, /, 1);
    await page.keyboard.press('Enter');
    await page.waitForFunction("document.querySelector('[aria-label=Address]').value.startsWith('89 South Street')");
  }));
