import assert from 'node:assert/strict';
import fs from 'node:fs';
import path from 'node:path';
import { test } from 'node:test';
import type { App } from '../server/app';
import { journey } from './app';

const folder = path.join(__dirname, '../src/routes');
const files = fs.readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.tsx'));
const screens = files.filter((file) => !/_layout|unmatched/.test(file));

/** The address that opens a route's file, with something of the sample world in place of each parameter. */
function toAddress(file: string, { world }: App) {
  const find = <Item extends { url: string }>(items: Map<string, Item>, url: string) => {
    const found = [...items.values()].find((item) => item.url === url);
    assert.ok(found, `The sample world has no ${url}`);
    return found;
  };
  const event = find(world.events, 'neon-harbour');
  const series = find(world.series, 'tuesday-jazz-nights');
  const group = find(world.groups, 'harbour-nights');
  const order = [...world.orders.values()].find(({ cartId }) => cartId);
  const [transferId] = world.transfers.keys();
  const [waitlistEntryId] = world.waitlistEntries.keys();

  const values: Record<string, string> = {
    url: file.includes('series/') ? series.url : file.includes('/f/') ? event.hexUrl : event.url,
    hexUrl: series.hexUrl,
    identifier: file.includes('/g/') ? group.url : 'ada',
    groupId: group._id,
    eventId: event._id,
    mseId: series._id,
    orderId: order?._id ?? '',
    receiptId: order?.cartId ?? '',
    transferId,
    waitlistEntryId,
    activityId: event._id,
    payoutMethodId: event._id,
    id: group._id,
    slug: 'trending',
    token: 'nobody',
  };
  const segments = file
    .replace(/(\/?index)?\.tsx$/, '')
    .split('/')
    .filter((segment) => !segment.startsWith('('))
    .map((segment) => segment.replace(/^\[(.+)\]$/, (_, name) => values[name] ?? assert.fail(`No sample of ${name}`)));
  return `/${segments.join('/')}?isUsingShortLink=false&eventId=${event._id}`;
}

for (const username of [undefined, 'olivia']) {
  test(`every route opens by its link for ${username ?? 'a visitor'}`, () =>
    journey(async ({ context, server, open, signInAs }) => {
      assert.equal(files.length, 114);
      if (username) await signInAs(username);
      else await open('/home');

      const waiting = [...screens];
      const faults: string[] = [];
      const openNext = async () => {
        for (let file = waiting.pop(); file; file = waiting.pop()) {
          const page = await context.newPage();
          page.on('pageerror', (error) => faults.push(`${file}: ${error.message}`));
          await page.goto(`http://localhost:8081${toAddress(file, server)}`);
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
