import { ms, withRows } from '../figures.mjs';
import { scrollSmoothly, scrollToRow, timePress, timeTo } from '../page.mjs';

const POSTS = 500;
const ADDRESS = '/e/neon-harbour/activity-feed';

export async function measureReaction({ openPage, report }) {
  const { page, close } = await openPage({ signedInAs: 'ada' });
  await timeTo(page, ADDRESS, 'First round of water');
  const chip = page.getByRole('button', { name: 'party popper, 2' });
  report('A reaction, from the press', ms(await timePress(page, chip, 'isPressed', 'party popper, 3')), '100 ms');
  await page.getByRole('button', { name: 'party popper, 3' }).click();
  await close();
}

/** Every page is the newest one under other ids, until there are enough. */
const multiplyPosts = (newest) => (answer, input) => {
  if (!input.next) newest.splice(0, newest.length, ...answer.results);
  const first = Number(input.next ?? 0);
  const results = Array.from({ length: input.limit }, (_, index) => {
    const post = newest[index % newest.length];
    return { ...post, id: String(first + index).padStart(24, '0'), text: `Row ${first + index}. ${post.text}` };
  });
  const next = first + results.length;
  return { results, next: next < POSTS ? String(next) : undefined };
};

export async function measureLongFeed({ openPage, report }) {
  const changes = { 'stream.getEventFeed': multiplyPosts([]) };
  const { page, close } = await openPage({ signedInAs: 'ada', changes });
  await timeTo(page, ADDRESS, 'Row 1');
  await scrollToRow(page, POSTS - 1);
  await page.mouse.wheel(0, -20_000);
  await page.waitForTimeout(500);
  report('Scrolling a feed of 500 posts', withRows(await scrollSmoothly(page)), '58');
  await close();
}
