import { best, ms } from '../figures.mjs';
import { timeKey, timeTo } from '../page.mjs';

export async function measureEventForm({ openPage, report, serverUrl }) {
  const [{ _id }] = await (await fetch(`${serverUrl}/dev/pending-events`)).json();
  const { page, close } = await openPage({ signedInAs: 'olivia' });
  await timeTo(page, `/create?pendingEventId=${_id}`, 'Show Advanced Settings');
  await page.getByText('Show Advanced Settings').click();
  await page.waitForTimeout(1000);
  report(
    'A key in the full form of a new event',
    ms(await best(() => timeKey(page, page.getByLabel('Event name')))),
    '100 ms',
  );
  await close();
}
