import { ms, withRows } from '../figures.mjs';
import { countLeftovers, getHeapSize, timePress, timeTo } from '../page.mjs';

const CARDS = 100;

/** The sample world has fifty cards: its first page comes again and again, under new names. */
function endlessFeed() {
  let pages = 0;
  return ({ events }) => {
    const first = 5 * pages++;
    const cards = events.map((event, index) => ({
      ...event,
      id: String(first + index).padStart(24, '0'),
      name: `Card ${first + index}`,
    }));
    return { events: cards, nextCursor: `-1:${String(pages).padStart(24, '0')}` };
  };
}

const swipe = (page, count) =>
  page.evaluate((swipes) => {
    const list = [...document.querySelectorAll('div')].find((box) => getComputedStyle(box).scrollSnapType[0] === 'y');
    return watchFrames(list, 40 * swipes, (frame) => {
      if (frame % 40 === 0) list.scrollBy({ top: innerHeight, behavior: 'smooth' });
    });
  }, count);

export async function measureExplore({ openPage, report }) {
  const { page, devtools, close } = await openPage({ changes: { 'events.getExploreEvents': endlessFeed() } });
  await timeTo(page, '/explore?where=New York City', 'Card 0');
  await swipe(page, 10);
  const early = await getHeapSize(devtools);
  report('Swiping through explore', withRows(await swipe(page, CARDS - 10)), '58');
  const late = await getHeapSize(devtools);
  report('Memory at card 10 and at card 100', `${early.toFixed(1)} and ${late.toFixed(1)} MB`, 'at most 20 % more');
  await page.getByRole('button', { name: /^Search\./ }).click();
  await page.getByText('Featured Events').waitFor();
  report('Players left running by explore', String((await countLeftovers(page, devtools)).sounds), '0');
  await close();
}

export async function measureCardPress({ openPage, report }) {
  const { page, close } = await openPage({});
  await timeTo(page, '/explore?where=New York City', 'Neon Harbour');
  await page.waitForTimeout(1000);
  const flyer = page.getByLabel('Flyer of Neon Harbour');
  report(
    'A press on a card until its event shows',
    ms(await timePress(page, flyer, 'shows', 'Two rooms of house')),
    '400 ms',
  );
  await close();
}
