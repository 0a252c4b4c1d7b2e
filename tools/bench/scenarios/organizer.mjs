import { createHash } from 'node:crypto';
import { ms, withRows } from '../figures.mjs';
import { scrollSmoothly, timeKey, timeTo } from '../page.mjs';

const sampleId = (name) => `65b8d180${createHash('sha256').update(name).digest('hex').slice(0, 16)}`;
const overview = `/groups/${sampleId('group harbour-nights')}/event/${sampleId('event neon-harbour')}`;
const idOf = (index) => `65b8d180${String(index).padStart(16, '0')}`;

/** All 2,000 in one page: as if they had been scrolled through. */
const multiplyOrders = ({ orders }) => ({
  orders: Array.from({ length: 2000 }, (_, index) => ({
    ...orders[index % orders.length],
    orderId: idOf(index),
    firstName: `Row ${index}`,
  })),
});

const multiplyGuests = () => ({
  guestList: Array.from({ length: 500 }, (_, index) => ({
    _id: idOf(index),
    name: `Row ${index}`,
    isCheckedIn: false,
  })),
});

export async function measureOrganizerLists({ openPage, report }) {
  const changes = { 'events.fetchEventOrders': multiplyOrders, 'guestlist.getEventGuestList': multiplyGuests };
  const { page, close } = await openPage({ signedInAs: 'olivia', changes });
  for (const [path, name, placeholder] of [
    ['orders', '2,000 orders', 'Search by Name, Email, Order #'],
    ['guest-list', '500 private guests', 'Search by name'],
  ]) {
    await timeTo(page, `${overview}/${path}`, 'Row 1');
    await page.waitForTimeout(1000);
    report(`Scrolling ${name}`, withRows(await scrollSmoothly(page)), '58');
    report(`A key in the search of ${name}`, ms(await timeKey(page, page.getByPlaceholder(placeholder))), '100 ms');
  }
  await close();
}
