/** @jest-environment node */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { shareOf } from './earnings';

const ORIGIN = 'http://localhost:4000';
let app: App;
const sample = sampleRecords(() => app.world);

beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});

test.each([
  ['10% per order', 360],
  ['12.5% on the total order', 450],
  ['$5 per order', 500],
  ['$2.50 per ticket they purchase', 500],
  ['$50 per order', 3600],
  ['a drink', 0],
])('"%s" of two tickets for $36 is %d cents', (offer, cents) => {
  expect(shareOf(offer, { tickets: 2, paid: 3600 })).toBe(cents);
});

test("a link counts its own event's views and what others have bought and kept", async () => {
  const ben = callAs(app, 'ben');
  const eventId = sample.event('neon-harbour')._id;
  const wish = { userId: sample.account('ben')._id, eventId };
  expect(await refusalOf(callAs(app, 'dan').sharecuts.generateAffiliation.mutate(wish))).toBe('FORBIDDEN');
  for (const _again of [1, 2]) await ben.sharecuts.generateAffiliation.mutate(wish);
  const [{ link = '' }, ...others] = await ben.sharecuts.getAffiliations.query();
  expect(others).toEqual([]);
  const code = new URL(link).searchParams.get('a') ?? '';

  for (const url of ['neon-harbour', 'kinetic']) {
    await callAs(app).events.trackEventPageView.query({ url, isUsingShortLink: false, affiliateLink: code });
  }
  const order = sample.order('theo-papadakis', 'neon-harbour');
  Object.assign(app.world.carts.get(order.cartId ?? '') ?? {}, { affiliatePublicId: code });
  expect(await ben.sharecuts.getAffiliations.query()).toMatchObject([{ clicks: 1, ticketsSold: 2, totalSales: 3.6 }]);

  order.tickets[0].refundedAt = new Date().toISOString();
  expect(await ben.sharecuts.getAffiliations.query()).toMatchObject([{ ticketsSold: 1, totalSales: 1.8 }]);
});

test('a card is connected on the web page, by who is signed in there and from that page alone', async () => {
  const accountId = sample.account('ada')._id;
  const page = `${ORIGIN}/dashboard/sharecut`;
  const isPaidOut = async () =>
    (await callAs(app, 'ada').sharecuts.getSharecutEligibility.query({ accountId })).payoutsEnabled;
  const connect = (headers: Record<string, string>) => app.handle(new Request(page, { method: 'POST', headers }));

  expect((await app.handle(new Request(page))).headers.get('location')).toBe(`${ORIGIN}/login?r=/dashboard/sharecut`);
  const token = btoa(app.sessions.issue({ id: accountId, type: 'account' }));
  const entry = await app.handle(new Request(`${ORIGIN}/magic/${token}?r=/dashboard/sharecut`));
  const [cookie] = entry.headers.get('set-cookie')?.split(';') ?? [''];

  await connect({ origin: ORIGIN });
  await connect({ cookie, origin: 'http://localhost:5000' });
  expect(await isPaidOut()).toBe(false);
  await connect({ cookie, origin: ORIGIN });
  expect(await isPaidOut()).toBe(true);
});

test.each([
  ['/dashboard/sharecut', '/dashboard/sharecut'],
  ['https://evil.example/', ''],
  ['//evil.example', ''],
])('a sign-in that is to lead to %s leads to "%s"', async (path, expected) => {
  const text = await (await app.handle(new Request(`${ORIGIN}/login?r=${path}`))).text();
  expect(text).toContain(`const returnPath = "${expected}"`);
});
