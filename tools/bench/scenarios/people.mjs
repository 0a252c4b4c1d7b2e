import { ms } from '../figures.mjs';
import { timeTo } from '../page.mjs';

const ENTRIES = 5000;

const addressBook = Array.from({ length: ENTRIES }, (_, index) => ({
  name: `Friend ${(index * 7919) % ENTRIES}`,
  emails: [`friend${index}@example.com`],
  phoneNumbers: [{ number: `(646) 555-${String(index).padStart(4, '0')}` }],
}));

/** Runs in the page. */
async function longestFrameUntil(text) {
  let [last, longest] = [performance.now(), 0];
  for (let framesAfter = 0; framesAfter < 30; framesAfter += Number(shows(text))) {
    const now = await new Promise(requestAnimationFrame);
    [last, longest] = [now, Math.max(longest, now - last)];
  }
  return longest;
}

export async function measureContactMatching({ openPage, report }) {
  const { page, close } = await openPage({ signedInAs: 'ada' });
  await timeTo(page, '/account/social/followers', 'Nora Haddad');
  await page.evaluate((book) => localStorage.setItem('stand-in-address-book', JSON.stringify(book)), addressBook);
  const longest = page.evaluate(longestFrameUntil, 'Follow All Contacts');
  await page.getByRole('button', { name: 'Import' }).click();
  report('Longest frame while 5,000 contacts are matched', ms(await longest), '700 ms');
  await close();
}
