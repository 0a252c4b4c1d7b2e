import assert from 'node:assert/strict';
import { test } from 'node:test';
import { inNewYork, journey } from './app';

test('a path that leads nowhere leads home, and the app works on', () =>
  journey(async ({ page, open }) => {
    await open('/no/such/page');
    await page.getByText('Party Foul...').waitFor();
    await page.getByRole('button', { name: 'Go to Home' }).click();
    await page.waitForURL('**/home');
    assert.equal(await page.getByText('Party Foul...').count(), 0);
  }));

test('a screen whose code got lost says so, and comes with the next try', () =>
  journey(async ({ page, context, open }) => {
    await open('/discover/trending');
    await page.getByRole('link', { name: 'Event: Neon Harbour' }).waitFor();
    await context.route('**/*.js', (route) => route.abort());
    await page.getByRole('tab', { name: 'Explore' }).click();
    await page.getByText('Check your connection and try again.').waitFor();

    await context.unroute('**/*.js');
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByRole('tab', { name: 'Trending' }).waitFor();
  }, inNewYork));
