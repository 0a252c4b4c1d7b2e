import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { inNewYork, journey } from './app';
import { fingersOn } from './fingers';
import { hold, logIn, press } from './steps';

/** The name on the card that fills the screen, or nothing while the list is between two. */
const CARD_AT_REST = `[...document.querySelectorAll('[aria-label^="Flyer of"], [aria-label^="Video of"]')]
  .find((flyer) => {
    const { top, left, height } = flyer.closest('[style*="scroll-snap-align"]').getBoundingClientRect();
    return flyer.checkVisibility() && Math.abs(top) < 1 && Math.abs(left) < 1 && height === innerHeight;
  })?.ariaLabel.replace(/^\\w+ of /, '')`;

const restsOn = (page: Page, name: string) => page.waitForFunction(`${CARD_AT_REST} === ${JSON.stringify(name)}`);

/** Of all the cards' buttons with this name, the one on the screen. */
async function tapOnCard(page: Page, name: string) {
  for (const button of await page.getByRole('button', { name, exact: true }).all()) {
    const box = await button.boundingBox();
    if (box && box.y > 0 && box.y < 844 && box.x > 0 && box.x < 390) return button.tap();
  }
  assert.fail(`The card has no ${name}`);
}

async function middleOf(target: Locator): Promise<[number, number]> {
  await target.hover(); // waits until it stands still
  const box = await target.boundingBox();
  assert.ok(box);
  return [box.x + box.width / 2, box.y + box.height / 2];
}

test('each swipe shows the next card, also after a visit; the tab label returns to the first, and a pull asks anew', () =>
  journey(async ({ page, open, signInAs }) => {
    await signInAs('ada');
    await open('/explore');
    const { drag } = await fingersOn(page);
    await restsOn(page, 'Neon Harbour');

    const seen = ['Neon Harbour'];
    for (let swipe = 0; swipe < 7; swipe++) {
      // Chromium can pass a card if the list changes in the moment in which a harder swipe ends.
      await drag([
        [195, 600],
        [195, 450],
      ]);
      const next = await page.waitForFunction(
        `((name) => name !== ${JSON.stringify(seen.at(-1))} && name)(${CARD_AT_REST})`,
      );
      seen.push(String(await next.jsonValue()));
    }
    assert.deepEqual(seen.slice(0, 4), ['Neon Harbour', 'Kinetic', 'Kaleidoscope', 'Tuesday Jazz Night']);
    assert.equal(new Set(seen).size, 8);

    await page.touchscreen.tap(195, 300);
    await page.waitForURL(/\/e\//);
    await page.getByRole('button', { name: 'Back' }).tap();
    await restsOn(page, seen[7]);

    await page.getByRole('tab', { name: 'For You' }).tap();
    await restsOn(page, 'Neon Harbour');
    await page
      .getByRole('link', { name: /'s profile/ })
      .first()
      .waitFor();
    const refresh = page.waitForRequest(
      (request) => /getRecommended/.test(request.url()) && !request.postDataJSON()?.cursor,
    );
    await drag([
      [195, 300],
      [195, 480],
    ]);
    await refresh;
  }, inNewYork));

test('a visitor saves an event through the sign-in, and finds it under Saved', () =>
  journey(async ({ page, open }) => {
    await open('/explore');
    await restsOn(page, 'Neon Harbour');
    await page.getByRole('tab', { name: 'Trending' }).waitFor();
    await tapOnCard(page, 'Save event');
    await logIn(page, 'ada');

    await page.getByRole('tab', { name: 'For You' }).waitFor();
    await page.getByRole('button', { name: 'Save event', pressed: true }).waitFor();
    await page.getByRole('tab', { name: 'Saved' }).tap();
    await page.getByRole('tab', { name: 'Saved', selected: true }).waitFor();
    await restsOn(page, 'Neon Harbour');
    await tapOnCard(page, 'Save event');
    await restsOn(page, 'Last Call at the Anchor');
  }, inNewYork));

test('a report keeps its letters, however fast they are typed', () =>
  journey(async ({ page, open }) => {
    await open('/explore');
    await restsOn(page, 'Neon Harbour');
    await hold(page, 'Flyer of Neon Harbour', 1000);
    await press(page, 'Report');
    const field = page.getByPlaceholder(/Please explain/);
    await field.click();
    await page.keyboard.type('They sell tickets for last year', { delay: 20 });
    assert.equal(await field.inputValue(), 'They sell tickets for last year');
  }, inNewYork));

test("each step of a mouse's wheel brings the next card", () =>
  journey(async ({ page, signInAs, open }) => {
    await signInAs('ben');
    await open('/explore');
    await restsOn(page, 'Neon Harbour');
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 100);
    await restsOn(page, 'Kinetic');
    await page.keyboard.press('ArrowUp');
    await restsOn(page, 'Neon Harbour');
  }, inNewYork));

test('two thumbs that cross the price markers leave them on one stop', () =>
  journey(async ({ page, open }) => {
    await open('/explore?where=Boston');
    const { drag } = await fingersOn(page);
    await page.getByRole('button', { name: /^Filters/ }).tap();
    const [lowest, highest] = ['Lowest price', 'Highest price'].map((name) => page.getByRole('slider', { name }));
    const [left, right] = [await middleOf(lowest), await middleOf(highest)];
    await drag([left, [right[0] - 60, right[1]]], [right, [left[0] + 60, left[1]]]);

    await page.waitForFunction(
      `new Set([...document.querySelectorAll('[aria-label$="est price"]')].map((marker) => marker.ariaValueNow)).size === 1`,
    );
    await page.getByRole('button', { name: 'Cancel' }).tap();
    await page.getByText('No Events Found').or(page.getByText('Get Tickets').first()).waitFor();
  }));

test('a range of days needs no pause between its first and its last, and a double tap leaves it alone', () =>
  journey(async ({ page, open }) => {
    await open('/explore');
    const { tapTwice } = await fingersOn(page);
    await page.getByRole('button', { name: /^Filters/ }).tap();
    await page.getByText('Custom', { exact: true }).tap();
    await page.getByRole('button', { name: 'Next month' }).tap();
    const [first, last] = [
      await middleOf(page.getByText('12', { exact: true })),
      await middleOf(page.getByText('13', { exact: true })),
    ];
    await page.touchscreen.tap(...first);
    await tapTwice(last);
    await page
      .getByText(/\/12 - \d+\/13\b/)
      .first()
      .waitFor();
  }, inNewYork));

test('from home through a category, a filter, explore and a search to a saved event', () =>
  journey(async ({ page, signInAs }) => {
    await signInAs('ben');
    await page.getByRole('button', { name: 'Open food & drink category' }).tap();
    await page.getByText('Oyster Hour').filter({ visible: true }).waitFor();
    await page.getByRole('tab', { name: 'Explore' }).tap();
    await restsOn(page, 'Neon Harbour');

    await page.getByRole('button', { name: 'Filters', exact: true }).tap();
    await page.getByLabel('Search for your city').pressSequentially('camb');
    await page.getByRole('button', { name: 'Cambridge, MA, USA' }).tap();
    await page.getByText('Search Radius').waitFor({ state: 'detached' });
    await page.getByRole('button', { name: 'Apply' }).tap();
    await restsOn(page, 'Beacon');

    await page.getByRole('button', { name: 'Search. This Month in Cambridge, MA, USA' }).tap();
    await page.getByPlaceholder('Search events').pressSequentially('owls');
    await page.getByRole('region', { name: 'Events', exact: true }).getByText('Night Owls').tap();
    await page.waitForURL(/\/e\/night-owls/);
    const saved = page.waitForResponse(/toggleEventLike/);
    await page.getByRole('button', { name: 'Save event' }).last().tap();
    await saved;

    await page.goBack();
    await page.waitForURL(/\/search/);
    await page.goBack();
    await page.getByRole('tab', { name: 'Saved' }).tap();
    await restsOn(page, 'Night Owls');
  }, inNewYork));
