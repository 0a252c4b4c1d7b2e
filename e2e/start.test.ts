import assert from 'node:assert/strict';
import { test } from 'node:test';
import { journey } from './app';

test('a path that leads nowhere leads home, and the app works on', () =>
  journey(async ({ page, open }) => {
    await open('/no/such/page');
    await page.getByText('Party Foul...').waitFor();
    await page.getByRole('button', { name: 'Go to Home' }).click();
    await page.waitForURL('**/home');
    assert.equal(await page.getByText('Party Foul...').count(), 0);
  }));
