import assert from 'node:assert/strict';
import { test } from 'node:test';
import { screenFiles, toAddress } from '../test/routeAddresses';
import { journey } from './app';

for (const username of [undefined, 'olivia']) {
  test(`every route opens by its link for ${username ?? 'a visitor'}`, () =>
    journey(async ({ context, server, open, signInAs }) => {
      if (username) await signInAs(username);
      else await open('/home');

      const waiting = [...screenFiles];
      const faults: string[] = [];
      const openNext = async () => {
        for (let file = waiting.pop(); file; file = waiting.pop()) {
          const page = await context.newPage();
          page.on('pageerror', (error) => faults.push(`${file}: ${error.message}`));
          await page.goto(`http://localhost:8081${toAddress(file, server.world)}`);
          const drawn = page.getByText(/\w/).filter({ visible: true }).first();
          await drawn.waitFor().catch(() => faults.push(`${file}: stays blank`));
          const loader = page.getByRole('progressbar').first();
          await loader.waitFor({ state: 'hidden' }).catch(() => faults.push(`${file}: goes on loading`));
          if (await page.getByText('Party Foul...').count()) faults.push(`${file}: fails`);
          await page.close();
        }
      };
      await Promise.all(Array.from({ length: 4 }, openNext));
      assert.deepEqual(faults, []);
    }));
}
