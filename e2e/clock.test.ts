import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { World } from '../server/world/world';
import { formatDate } from '../src/domain/dates/format';
import { dateInZone, instantAtWallClock } from '../src/domain/dates/timezones';
import { journey } from './app';
import { openTab, press, see, seeExactly } from './steps';

const NEW_YORK = 'America/New_York';

/** An hour of a coming day in New York. */
function newYorkHour(daysAhead: number, hour: number) {
  const today = dateInZone(Date.now(), NEW_YORK);
  return instantAtWallClock([today.getFullYear(), today.getMonth(), today.getDate() + daysAhead, hour, 0], NEW_YORK);
}

/** Playwright's own clock gives dates that know no zone but the browser's. */
const movableClock = `
  let ahead = 0;
  const now = () => RealDate.now() + ahead;
  const RealDate = Date;
  window.Date = new Proxy(RealDate, {
    construct: (date, given, maker) => Reflect.construct(date, given.length ? given : [now()], maker),
    get: (date, name) => (name === 'now' ? now : Reflect.get(date, name)),
  });
  window.comeBackAt = (time) => {
    ahead = time - RealDate.now();
    document.dispatchEvent(new Event('visibilitychange'));
  };`;

const neonHarbour = ({ events }: World) =>
  [...events.values()].find(({ url }) => url === 'neon-harbour') ?? assert.fail();

const comeBackAt = (page: Page, time: Date) => page.evaluate(`comeBackAt(${+time})`);

test('past midnight, and past the opening of a sale, open screens say what is true then', () =>
  journey(
    async ({ page, server: { world }, signInAs }) => {
      const event = neonHarbour(world);
      const ticket = [...world.ticketTypes.values()].find(
        ({ eventId, name }) => eventId === event._id && name === 'General',
      );
      Object.assign(event, { startUtc: newYorkHour(1, 17).toISOString(), endUtc: newYorkHour(1, 22).toISOString() });
      Object.assign(ticket ?? assert.fail(), { onSaleUtc: newYorkHour(1, 0).toISOString() });

      await page.addInitScript(movableClock);
      await signInAs('ben');
      await see(page, 'Tomorrow at 5pm');
      await page.getByText('Neon Harbour').first().click();
      await press(page, /^Buy tickets/);
      await see(page, 'Available Soon');

      await comeBackAt(page, newYorkHour(1, 0));
      await press(page, 'Increase General');
      await press(page, 'Close');
      await page.goBack();
      await see(page, 'Today at 5pm');
    },
    { timezoneId: 'Europe/Berlin' },
  ));

test('"Tonight" on home is the next night when somebody comes back the day after', () =>
  journey(async ({ page, server: { world }, signInAs }) => {
    const times = { startUtc: newYorkHour(1, 21).toISOString(), endUtc: newYorkHour(1, 23).toISOString() };
    Object.assign(neonHarbour(world), times);
    await page.addInitScript(movableClock);
    await signInAs('ben');
    await press(page, 'Date');
    await press(page, 'Tonight');
    await page.getByText('Neon Harbour').first().waitFor({ state: 'detached' });
    await comeBackAt(page, newYorkHour(1, 12));
    await seeExactly(page, 'Neon Harbour');
  }));

test('far from home, tickets stand under the day of their event, and the tab asks again for what others send', () =>
  journey(
    async ({ page, server: { world }, signInAs }) => {
      const times = { startUtc: newYorkHour(3, 21).toISOString(), endUtc: newYorkHour(4, 2).toISOString() };
      Object.assign(neonHarbour(world), times);
      await signInAs('ada');
      await openTab(page, 'Tickets');
      const day = dateInZone(times.startUtc, NEW_YORK);
      const heading = new RegExp(`^${formatDate(day, 'MMM D')}(, \\d{4})? ${formatDate(day, 'dddd')}$`);
      await page.getByRole('heading', { name: heading }).waitFor();
      await see(page, "You've been sent 3 tickets!");

      await openTab(page, 'Home');
      for (const [id, { ticketIds }] of world.transfers) if (ticketIds.length === 3) world.transfers.delete(id);
      await openTab(page, 'Tickets');
      await page.getByText("You've been sent 3 tickets!").waitFor({ state: 'detached' });
    },
    { timezoneId: 'Europe/Berlin' },
  ));
