import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { ATTENDEES_OWN, screenFiles, toAddress } from '../test/routeAddresses';
import { inNewYork, journey } from './app';

const visits: [username?: string, hasLeanServer?: boolean][] = [[], ['olivia'], [undefined, true], ['olivia', true]];
for (const [username, hasLeanServer] of visits) {
  const device = { ...inNewYork, colorScheme: username ? 'light' : 'dark', hasLeanServer } as const;
  test(`every route opens by its link for ${username ?? 'a visitor'}${hasLeanServer ? ' on a lean server' : ''}`, () =>
    journey(async ({ page, context, server, open, signInAs }) => {
      if (username) await signInAs(username);
      else await open('/home');

      const waiting = [...screenFiles];
      const faults: string[] = [];
      const openNext = async (page: Page) => {
        let file = waiting.pop();
        page.on('pageerror', (error) => faults.push(`${file}: ${error.message}`));
        for (; file; file = waiting.pop()) {
          await page.goto(`http://localhost:8081${toAddress(file, server.world)}`);
          const drawn = page.getByText(/\w/).filter({ visible: true }).first();
          await drawn.waitFor().catch(() => faults.push(`${file}: stays blank`));
          const loader = page.getByRole('progressbar').and(page.locator(':not([aria-valuenow])')).first();
          await loader.waitFor({ state: 'hidden' }).catch(() => faults.push(`${file}: goes on loading`));
          const isRefused = username && ATTENDEES_OWN.test(file);
          if (!isRefused && (await page.getByText('Party Foul...').count())) faults.push(`${file}: fails`);
        }
      };
      await Promise.all([openNext(page), openNext(await context.newPage())]);
      assert.deepEqual(faults, []);
    }, device));
}
