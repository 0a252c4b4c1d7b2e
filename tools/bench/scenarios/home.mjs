import { best, ms, perSecond, withRows } from '../figures.mjs';
import { getHeapSize, scrollSmoothly, scrollToRow, timeTo } from '../page.mjs';

const ROWS = 500;

export async function measureHome({ openPage, report }) {
  const start = async () => {
    const { page, close } = await openPage({ slowdown: 4 });
    const time = await timeTo(page, '/home', 'Neon Harbour');
    await close();
    return time;
  };
  report("Home's first events, processor four times slower", ms(await best(start)), '2000 ms');

  const { page, close } = await openPage({ signedInAs: 'ada' });
  await timeTo(page, '/home', 'Neon Harbour');
  await page.waitForTimeout(1500);
  report('Scrolling home', perSecond(await scrollSmoothly(page)), '58');
  await close();
}

/** The cursors count the rows, and rank before every event: the server answers each with its first page. */
function multiplyEvents(page, { cursor }) {
  const first = cursor ? -Number.parseInt(cursor, 10) : 0;
  const events = page.events.map((event, index) => ({
    ...event,
    id: String(first + index).padStart(24, '0'),
    name: `Row ${first + index}`,
  }));
  const next = first + events.length;
  return { events, nextCursor: next < ROWS ? `-${next}:${'0'.repeat(24)}` : undefined };
}

export async function measureDiscoverPage({ openPage, report }) {
  const changes = { 'events.getEventsForCategory': multiplyEvents };
  const { page, devtools, close } = await openPage({ signedInAs: 'ada', changes });
  await timeTo(page, '/discover/food-and-drink', 'Row 1');
  report('Scrolling a discover page of 500', withRows(await scrollSmoothly(page)), '58');
  await scrollToRow(page, 50);
  const early = await getHeapSize(devtools);
  await scrollToRow(page, ROWS - 1);
  const late = await getHeapSize(devtools);
  report('Its memory at row 50 and at row 500', `${early.toFixed(1)} and ${late.toFixed(1)} MB`, 'at most 20 % more');
  await close();
}
