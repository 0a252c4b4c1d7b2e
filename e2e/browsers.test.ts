import assert from 'node:assert/strict';
import { test } from 'node:test';
import { eventIdOf, groupIdOf } from '../server/world/sample/ids';
import { inNewYork, journey } from './app';
import { fingersOn } from './fingers';
import { readCode } from './readCode';
import { press, see } from './steps';

test('whoever lets the browser store nothing still finds events', () =>
  journey(async ({ page, context, open }) => {
    await context.addInitScript(`for (const name of ['localStorage', 'sessionStorage', 'indexedDB'])
      Object.defineProperty(window, name, {
        configurable: true,
        get() { throw new DOMException('The browser refuses', 'SecurityError'); },
      });`);
    await open('/home');
    await see(page, 'Neon Harbour');
  }, inNewYork));

test('the mark stands on the page until the app has come', () =>
  journey(async ({ page, context }) => {
    let send = () => {};
    const isSent = new Promise<void>((resolve) => {
      send = resolve;
    });
    await context.route('**/*.js', (route) => isSent.then(() => route.fallback()));
    await page.goto('http://localhost:8081/e/neon-harbour', { waitUntil: 'commit' });
    const mark = page.locator('#root > svg');
    await mark.waitFor();
    send();
    await see(page, 'Neon Harbour');
    assert.equal(await mark.count(), 0);
  }));

for (const [name, settings] of Object.entries({
  'a screen in high contrast': { forcedColors: 'active', colorScheme: 'dark' },
  'a page that is twice as large': { viewport: { width: 195, height: 422 }, deviceScaleFactor: 2 },
} as const))
  test(`a ticket can be scanned off ${name}`, () =>
    journey(async ({ page, open, signInAs }) => {
      await signInAs('ada');
      await open('/orders');
      await press(page, /^Neon Harbour/);
      assert.ok(await readCode(page));
    }, settings));

test("a browser's Back button asks before it leaves an edited event", () =>
  journey(async ({ page, open, signInAs }) => {
    await signInAs('olivia');
    await open(`/groups/${groupIdOf('harbour-nights')}/event/${eventIdOf('neon-harbour')}`);
    await page.getByText('Edit Event Page').click();
    const name = page.getByLabel('Event name');
    await name.fill('Neon');
    const asksOnReload = () => page.evaluate("!dispatchEvent(new Event('beforeunload', { cancelable: true }))");
    assert.equal(await asksOnReload(), true);
    await page.goBack();
    await page.goBack();
    await press(page, 'Keep editing');
    await page.getByText('Keep editing').waitFor({ state: 'detached' }); // two quick presses are one question
    assert.equal(await name.inputValue(), 'Neon');
    await page.goBack();
    await press(page, 'Leave');
    await see(page, 'Edit Event Page');
    assert.equal(await asksOnReload(), false);
  }));

test('a price counts as soon as the finger lets go of it', () =>
  journey(async ({ page, signInAs }) => {
    await signInAs('ben');
    await press(page, 'Price');
    const marker = page.getByRole('slider', { name: 'Highest price' });
    await marker.click({ trial: true });
    const { x, y, width, height } = (await marker.boundingBox()) ?? assert.fail();
    const middle = y + height / 2;
    const { drag } = await fingersOn(page);
    await page.evaluate(`addEventListener('touchend', () => setTimeout(() =>
      [...document.querySelectorAll('[role="button"], button')].find(({ textContent }) => textContent === 'Apply').click(), 100), { once: true })`);
    await drag([
      [x + width / 2, middle],
      [x - 100, middle],
    ]);
    await see(page, /^Free - \$/);
  }, inNewYork));
