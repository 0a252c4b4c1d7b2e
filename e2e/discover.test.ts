import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { accountIdOf, eventIdOf } from '../server/world/sample/ids';
import { SAMPLE_PASSWORD } from '../server/world/sample/people';
import { inNewYork, journey } from './app';

// Screens that lie under the top one stay in the page.
const shown = (page: Page, role: 'button' | 'link' | 'tab', name: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });
const press = (page: Page, name: string | RegExp) => shown(page, 'button', name).first().click();
const see = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();

test('from home through a category, explore and a search to an event, which is then among the saved', () =>
  journey(async ({ page, open, signInAs, intercept }) => {
    await signInAs('ben');
    await open('/home');
    await see(page, 'Nearby');

    let isServerDown = true;
    await intercept('events.getEventsForCategory', (route, answer) => (isServerDown ? route.abort() : answer()));
    await press(page, 'Open food & drink category');
    await see(page, 'Failed to load events. Please try again.');
    isServerDown = false;
    await press(page, 'Try again');
    const oysters = shown(page, 'link', 'Event: Oyster Hour');
    await oysters.waitFor();

    await press(page, 'Price');
    for (const band of ['Free - $200', 'Free - $100', 'Free - $50', 'Free - $20']) {
      await page.getByRole('slider').press('ArrowLeft');
      await see(page, band);
    }
    await press(page, 'Apply');
    await oysters.waitFor({ state: 'detached' });
    await shown(page, 'link', 'Event: Taco Regatta').waitFor();

    await shown(page, 'tab', 'Explore').click();
    await press(page, /^Search\./);
    await page.getByPlaceholder('Search events, organizations, people..').fill('mirrorball');
    await press(page, /^Mirrorball Motel/);
    await page.waitForURL('**/e/mirrorball-motel*');
    await shown(page, 'button', /^Buy tickets/).waitFor();
    const saved = page.waitForResponse('**/events.toggleEventLike*');
    await press(page, 'Save event');
    await saved;

    await page.goBack();
    await page.goBack();
    await shown(page, 'tab', 'Saved').click();
    await see(page, 'Mirrorball Motel');
  }, inNewYork));

test('a visitor follows a link to another city, saves an event there, and signs in on the way', () =>
  journey(async ({ page, open, server }) => {
    const inAYear = new Date(Date.now() + 365 * 86_400_000).toISOString();
    await open(`/discover/parties?where=Boston&from=${new Date().toISOString()}&to=${inAYear}`);
    await press(page, 'Save event');
    const login = page.frameLocator('iframe');
    await login.getByLabel('E-mail or username').fill('ben');
    await login.getByLabel('Password', { exact: true }).fill(SAMPLE_PASSWORD);
    const saved = page.waitForResponse('**/events.toggleEventLike*');
    await login.getByRole('button', { name: 'Log in', exact: true }).click();
    await saved;

    await shown(page, 'button', 'Remove bookmark').waitFor();
    assert.deepEqual(server.world.eventLikes.at(-1), { accountId: accountIdOf('ben'), eventId: eventIdOf('beacon') });
  }));

test('Spotify is refused, then connected, and its carousel comes on top', () =>
  journey(async ({ page, open, signInAs }) => {
    const answerSpotify = async (answer: 'Agree' | 'Cancel') => {
      const opened = page.waitForEvent('popup');
      await press(page, 'Connect Spotify');
      const popup = await opened;
      const closed = popup.waitForEvent('close');
      await popup.getByRole('link', { name: answer }).click();
      await closed;
    };
    await signInAs('ben');
    await open('/home');
    await answerSpotify('Cancel');
    await answerSpotify('Agree');

    await see(page, 'music you love');
    await page.getByText('see your top artists live').waitFor({ state: 'detached' });
    await page.getByRole('heading').nth(1).filter({ hasText: 'music you love' }).waitFor();
  }, inNewYork));
