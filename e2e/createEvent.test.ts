import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { eventIdOf, groupIdOf } from '../server/world/sample/ids';
import { SAMPLE_PASSWORD } from '../server/world/sample/people';
import { journey } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

async function pickDate(page: Page, name: string, day?: string) {
  await button(page, name).click();
  if (day) await page.getByLabel('Date', { exact: true }).fill(day);
  await button(page, 'Confirm').click();
  await button(page, 'Confirm').waitFor({ state: 'detached' });
}

test('a visitor launches a free event, signing in on the way, and somebody else gets a ticket', () =>
  journey(async ({ page, open, server, anotherPhone }) => {
    await open('/create/intro');
    await button(page, 'RSVP Only').dblclick();
    await button(page, 'Upload Flyer').click();
    await page
      .getByRole('button', { name: /^Picture by/ })
      .first()
      .click();
    await page.getByLabel('Event name').pressSequentially('First Night');
    await pickDate(page, 'Start', `${new Date().getFullYear() + 2}-06-01`);
    await pickDate(page, 'End');
    await page.getByLabel('Venue Name').fill('The Hall');
    await page.getByLabel('Address', { exact: true }).pressSequentially('Pier Hall');
    await button(page, /^Pier Hall/).click();
    await button(page, 'Save').click();

    const login = page.frameLocator('iframe');
    await login.getByLabel('E-mail or username').fill('ben');
    await login.getByLabel('Password', { exact: true }).fill(SAMPLE_PASSWORD);
    await login.getByRole('button', { name: 'Log in', exact: true }).click();
    await page.getByLabel('Organization name').pressSequentially('Ben Presents');
    await button(page, 'Continue').dblclick();
    await button(page, 'Launch').dblclick();
    await page.waitForURL(/\/groups\/\w+\/event\/\w+$/);

    const { events, groups } = server.world;
    assert.equal([...groups.values()].filter(({ name }) => name === 'Ben Presents').length, 1);
    assert.equal([...events.values()].filter(({ name }) => name === 'First Night').length, 1);

    const guest = await anotherPhone();
    await guest.signInAs('ada');
    await guest.open('/e/first-night');
    await button(guest.page, 'RSVP').click();
    await guest.page.getByText("YOU'RE GOING").first().waitFor();
  }));

test('an organizer edits the page, once in vain, and a visitor sees it', () =>
  journey(async ({ page, open, signInAs, intercept, anotherPhone }) => {
    await signInAs('olivia');
    await open(`/groups/${groupIdOf('harbour-nights')}/event/${eventIdOf('neon-harbour')}`);
    await page.getByText('Edit Event Page').click();
    await page.getByLabel('Event name').fill('Neon Harbour Returns');
    await button(page, 'Options for General').click();
    await page.getByText('Edit', { exact: true }).click();
    await page.getByLabel('Display Price').fill('25');
    await button(page, 'Done').click();
    await page.getByText('$25.00').waitFor();

    let isOffline = true;
    await intercept('events.updateEvent', (route, answer) => (isOffline ? route.abort() : answer()));
    await button(page, 'Save').click();
    await page.getByText('Error saving event').waitFor();
    isOffline = false;
    await button(page, 'Save').click();
    await page.getByText('Saved!').waitFor();

    const visitor = await anotherPhone();
    await visitor.open('/e/neon-harbour');
    await visitor.page.getByText('Neon Harbour Returns').first().waitFor();
    await button(visitor.page, 'Buy tickets from $25.00').waitFor();
  }));
