import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { sampleRecords } from '../server/test/sampleRecords';
import { changeStock } from '../server/world/carts/holdings';
import { ticketTypesOf } from '../server/world/events/ticketTypes';
import { eventIdOf, groupIdOf } from '../server/world/sample/ids';
import { journey } from './app';
import { button, describeEvent, logIn, openTab, press, see, seeExactly } from './steps';

test('a visitor launches a free event, signing in on the way, and somebody else gets a ticket', () =>
  journey(async ({ page, open, server, anotherPhone }) => {
    await open('/home');
    await openTab(page, 'Organize');
    await button(page, 'RSVP Only').dblclick();
    await describeEvent(page, 'First Night');
    await press(page, 'Save');

    await logIn(page, 'ben');
    await page.getByLabel('Organization name').pressSequentially('Ben Presents');
    await button(page, 'Continue').dblclick();
    await button(page, 'Launch').dblclick();
    await page.waitForURL(/\/groups\/\w+\/event\/\w+$/);

    await page.goBack();
    await see(page, 'Manage Finances');
    await page.goBack();
    await page.waitForURL('**/home'); // the intro is no longer on the way

    const { events, groups } = server.world;
    assert.equal([...groups.values()].filter(({ name }) => name === 'Ben Presents').length, 1);
    assert.equal([...events.values()].filter(({ name }) => name === 'First Night').length, 1);

    const guest = await anotherPhone();
    await guest.signInAs('ada');
    await guest.open('/e/first-night');
    await press(guest.page, 'RSVP');
    await guest.page.getByText("YOU'RE GOING").first().waitFor();
  }));

test('an organizer edits the page, once in vain, and a visitor sees it', () =>
  journey(async ({ page, open, signInAs, intercept, anotherPhone }) => {
    await signInAs('olivia');
    await open(`/groups/${groupIdOf('harbour-nights')}/event/${eventIdOf('neon-harbour')}`);
    await page.getByText('Edit Event Page').click();
    await page.getByLabel('Event name').fill('Neon Harbour Returns');
    await press(page, 'Options for General');
    await page.getByText('Edit', { exact: true }).click();
    const sign = page.getByRole('dialog').getByRole('button', { name: 'More information' }).first();
    await sign.click();
    const [tip, at] = [await page.getByRole('tooltip').boundingBox(), await sign.boundingBox()];
    assert.ok(tip && at && Math.abs(at.y - (tip.y + tip.height)) < 20, 'The explanation stands at its sign');
    await page.keyboard.press('Escape');
    await page.getByLabel('Display Price').fill('25');
    await press(page, 'Done');
    await page.getByText('$25.00').waitFor();

    let isOffline = true;
    await intercept('events.updateEvent', (route, answer) => (isOffline ? route.abort() : answer()));
    await press(page, 'Save');
    await page.getByText('Error saving event').waitFor();
    isOffline = false;
    await press(page, 'Save');
    await page.getByText('Saved!').waitFor();

    const visitor = await anotherPhone();
    await visitor.open('/e/neon-harbour');
    await visitor.page.getByText('Neon Harbour Returns').first().waitFor();
    await button(visitor.page, 'Buy tickets from $25.00').waitFor();
  }));

test('two organizers change the tickets of one event while they are sold, and a lost answer adds no places', () =>
  journey(async ({ page, open, signInAs, loseAnswers, server, anotherPhone }) => {
    const eventId = eventIdOf('neon-harbour');
    const { ticket } = sampleRecords(() => server.world);
    const save = async (of: Page, outcome: string) => {
      await press(of, 'Save');
      await seeExactly(of, outcome);
    };
    const edit = async (of: Page, name: string, field: string, value: string) => {
      await press(of, `Options for ${name}`);
      await of.getByText('Edit', { exact: true }).click();
      await of.getByLabel(field).fill(value);
      await press(of, 'Done');
    };
    await signInAs('olivia');
    await open(`/edit-visuals?eventId=${eventId}`);
    await edit(page, 'Terrace', 'Quantity', '5');

    const colleague = await anotherPhone();
    await colleague.signInAs('olivia');
    await colleague.open(`/edit-visuals?eventId=${eventId}`);
    await edit(colleague.page, 'VIP', 'Ticket Name', 'Lounge');
    await press(colleague.page, 'Add a ticket');
    await colleague.page.getByLabel('Ticket Name').fill('Early');
    await press(colleague.page, 'Done');
    await save(colleague.page, 'Saved!');

    const mends = [await loseAnswers('events.updateEvent'), await loseAnswers('events.getEventForVisualEditor')];
    await save(page, 'Error saving event');
    changeStock(server.world, { ticketTypeId: ticket('neon-harbour', 'Terrace').id, quantity: 1 }, -1);
    for (const mend of mends) mend();
    await save(page, 'Saved!');

    const names = ticketTypesOf(server.world, eventId).map(({ name }) => name);
    assert.deepEqual([names.includes('Lounge'), names.includes('Early'), names.includes('VIP')], [true, true, false]);
    assert.equal(ticket('neon-harbour', 'Terrace').quantityAvailable, 4);
    await page.getByText('Lounge').waitFor();
  }));
