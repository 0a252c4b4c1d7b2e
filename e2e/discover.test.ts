import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { accountIdOf, eventIdOf } from '../server/world/sample/ids';
import { inNewYork, journey } from './app';
import { logIn, seeExactly } from './steps';

// Screens that lie under the top one stay in the page.
const shown = (page: Page, role: 'button' | 'link' | 'tab', name: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });
const pressFirst = (page: Page, name: string | RegExp) => shown(page, 'button', name).first().click();

test('from home through a category, explore and a search to an event, which is then among the saved', () =>
  journey(async ({ page, open, signInAs, intercept }) => {
    await signInAs('ben');
    await open('/home');
    await seeExactly(page, 'Nearby');

    let isServerDown = true;
    await intercept('events.getEventsForCategory', (route, answer) => (isServerDown ? route.abort() : answer()));
    await pressFirst(page, 'Open food & drink category');
    await seeExactly(page, 'Failed to load events. Please try again.');
    isServerDown = false;
    await pressFirst(page, 'Try again');
    const oysters = shown(page, 'link', 'Event: Oyster Hour');
    await oysters.waitFor();

    await pressFirst(page, 'Price');
    for (const band of ['Free - $200', 'Free - $100', 'Free - $50', 'Free - $20']) {
      await page.getByRole('slider').press('ArrowLeft');
      await seeExactly(page, band);
    }
    await pressFirst(page, 'Apply');
    await oysters.waitFor({ state: 'detached' });
    await shown(page, 'link', 'Event: Taco Regatta').waitFor();

    await shown(page, 'tab', 'Explore').click();
    await pressFirst(page, /^Search\./);
    await page.getByPlaceholder('Search events, organizations, people..').fill('mirrorball');
    await pressFirst(page, /^Mirrorball Motel/);
    await page.waitForURL('**/e/mirrorball-motel*');
    await shown(page, 'button', /^Buy tickets/).waitFor();
    const saved = page.waitForResponse('**/events.toggleEventLike*');
    await pressFirst(page, 'Save event');
    await saved;

    await page.goBack();
    await page.goBack();
    await shown(page, 'tab', 'Saved').click();
    await seeExactly(page, 'Mirrorball Motel');
  }, inNewYork));

test('a visitor follows a link to another city, saves an event there, and signs in on the way', () =>
  journey(async ({ page, open, server }) => {
    const inAYear = new Date(Date.now() + 365 * 86_400_000).toISOString();
    await open(`/discover/parties?where=Boston&from=${new Date().toISOString()}&to=${inAYear}`);
    await pressFirst(page, 'Save event');
    const saved = page.waitForResponse('**/events.toggleEventLike*');
    await logIn(page, 'ben');
    await saved;

    await shown(page, 'button', 'Remove bookmark').waitFor();
    assert.deepEqual(server.world.eventLikes.at(-1), { accountId: accountIdOf('ben'), eventId: eventIdOf('beacon') });
    await shown(page, 'tab', 'Home').click();
    await page.waitForURL('**/home*');
  }));

test('Spotify is refused, then connected, and its carousel comes on top', () =>
  journey(async ({ page, open, signInAs }) => {
    const answerSpotify = async (answer: 'Agree' | 'Cancel') => {
      const opened = page.waitForEvent('popup');
      await pressFirst(page, 'Connect Spotify');
      const popup = await opened;
      const closed = popup.waitForEvent('close');
      await popup.getByRole('link', { name: answer }).click();
      await closed;
    };
    await signInAs('ben');
    await open('/home');
    await answerSpotify('Cancel');
    await answerSpotify('Agree');

    await seeExactly(page, 'music you love');
    await page.getByText('see your top artists live').waitFor({ state: 'detached' });
    await page.getByRole('heading').nth(1).filter({ hasText: 'music you love' }).waitFor();
  }, inNewYork));
