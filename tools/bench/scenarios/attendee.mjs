import { best, ms, perSecond, withRows } from '../figures.mjs';
import { countLeftovers, getDataSize, getHeapSize, scrollSmoothly, scrollToRow, timePress, timeTo } from '../page.mjs';

export async function measureStart({ openPage, report, app }) {
  for (const [screen, address] of [
    ["an event's link", '/e/neon-harbour'],
    ['home', '/home'],
  ]) {
    let waitedFor;
    const start = async ({ twice } = {}) => {
      const { page, close } = await openPage({ slowdown: 4 });
      let time = await timeTo(page, address, 'Neon Harbour');
      const files = await page.evaluate(() => performance.getEntriesByType('resource').map((file) => file.toJSON()));
      waitedFor ??= files.filter(
        ({ name, responseEnd }) => name.startsWith(new URL('/', page.url()).href) && responseEnd < time,
      );
      if (twice) time = await timeTo(page, address, 'Neon Harbour');
      await close();
      return time;
    };
    const first = await best(start);
    const bytes = waitedFor.reduce((total, { name }) => total + app.weigh(name), 0);
    report(`Scripts, styles and faces before ${screen}, packed`, `${Math.round(bytes / 1024)} KB`, '1000 KB');
    report('  its first content, processor four times slower', ms(first), '2000 ms');
    report("  the same from the browser's cache", ms(await best(() => start({ twice: true }), 2)));
  }
}

export async function measurePresses({ openPage, report }) {
  const { page, close } = await openPage({ signedInAs: 'ada' });
  report(
    'A press on "Tickets" until they show',
    ms(await timePress(page, page.getByRole('tab', { name: 'Tickets' }), 'shows', 'Neon Harbour')),
    '400 ms',
  );
  await timeTo(page, '/series/tuesday-jazz-nights', 'The Blue Door');
  const event = page.getByText('Tuesday Jazz Night', { exact: true }).first();
  report(
    'A press on an event until its page shows',
    ms(await timePress(page, event, 'shows', 'Buy tickets')),
    '400 ms',
  );
  const save = page.getByRole('button', { name: 'Save event' });
  report(
    'A press on the bookmark until it shows',
    ms(await timePress(page, save, 'isPressed', 'Save event')),
    '100 ms',
  );
  await close();
}

export async function measureScrolling({ openPage, report }) {
  const { page, close } = await openPage({ signedInAs: 'dan' });
  await timeTo(page, '/e/neon-harbour', 'Neon Harbour');
  await page.waitForTimeout(1500);
  report('Scrolling an event page', perSecond(await scrollSmoothly(page)), '58');
  await close();
}

const ROWS = 500;

/** So many tickets that a list which keeps its rows would show it. */
function multiplyOrders({ orders, ...page }, { period, cursor }) {
  if (period === 'past') return { orders, ...page };
  const first = Number(cursor ?? 0);
  const upcomingOrders = orders.upcomingOrders.map((order, index) => {
    const id = String(first + index).padStart(24, '0');
    return { ...order, id, _id: id, name: `Row ${first + index}` };
  });
  const next = first + upcomingOrders.length;
  return { orders: { ...orders, upcomingOrders }, nextCursor: next < ROWS ? String(next) : undefined };
}

export async function measureMemory({ openPage, report }) {
  const changes = { 'accounts.getAccountOrders': multiplyOrders };
  const { page, devtools, close } = await openPage({ signedInAs: 'dan', changes });
  await timeTo(page, '/orders', 'Row 1');
  await page.waitForTimeout(1500);
  report('Scrolling a list of 500', withRows(await scrollSmoothly(page)), '58');
  await scrollToRow(page, 50);
  const early = await getHeapSize(devtools);
  await scrollToRow(page, ROWS - 1);
  const late = await getHeapSize(devtools);
  report('Memory at row 50 and at row 500', `${early.toFixed(1)} and ${late.toFixed(1)} MB`, 'at most 20 % more');
  await close();
}

const addSong = ({ eventData, ...event }) => ({
  ...event,
  eventData: { ...eventData, song: { previewLink: 'http://127.0.0.1:4000/songs/low-water-lights.wav' } },
});

export async function measureLeftovers({ openPage, report }) {
  const { page, devtools, close } = await openPage({ changes: { 'events.getEventByUrl': addSong } });
  await timeTo(page, '/series/tuesday-jazz-nights', 'The Blue Door');
  const visit = async () => {
    await page.getByText('Tuesday Jazz Night', { exact: true }).first().click();
    await page.getByText('Buy tickets').waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByText('The Blue Door').first().waitFor();
    await page.waitForTimeout(500);
  };
  // The driver of the browser holds on to one page that it has looked at.
  for (let visits = 0; visits < 3; visits++) await visit();
  const before = await countLeftovers(page, devtools);
  for (let visits = 0; visits < 20; visits++) await visit();
  const after = await countLeftovers(page, devtools);
  const more = Object.keys(after).map((kind) => `${after[kind] - before[kind]} ${kind}`);
  report('Left by 20 visits of an event page', more.join(', '), 'nothing');
  await close();
}

export async function measurePurchase({ openPage, report }) {
  const { page, close } = await openPage({ signedInAs: 'ben' });
  await timeTo(page, '/e/neon-harbour', 'Buy tickets');
  const presses = [/^Buy tickets/, 'Increase General', /^Checkout/, 'Purchase ticket', 'Pay'];
  const began = performance.now();
  for (const name of presses) await page.getByRole('button', { name, exact: true }).click();
  await page.getByText("YOU'RE GOING").first().waitFor();
  report('From the event page to the receipt', `${presses.length} presses, ${ms(performance.now() - began)}`);
  await close();
}

export async function measureTours({ openPage, report }) {
  const { page, devtools, close } = await openPage({ signedInAs: 'olivia' });
  const tour = async () => {
    for (const name of ['Explore', 'Organize', 'Tickets', 'Profile', 'Home']) {
      await page.getByRole('tab', { name, exact: true }).click();
      await page.waitForTimeout(250);
    }
  };
  const count = async () => {
    await page.waitForTimeout(2000);
    return {
      ...(await countLeftovers(page, devtools)),
      'KB of data': Math.round(1024 * (await getDataSize(devtools))),
    };
  };
  for (let tours = 0; tours < 2; tours++) await tour();
  const before = await count();
  for (let tours = 0; tours < 20; tours++) await tour();
  const after = await count();
  const more = Object.keys(after).map((kind) => `${after[kind] - before[kind]} ${kind}`);
  report('Left by 20 tours through all tabs', more.join(', '), 'nothing');
  await close();
}
