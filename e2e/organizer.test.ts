import assert from 'node:assert/strict';
import { test } from 'node:test';
import { callAs } from '../server/test/callAs';
import { sampleRecords } from '../server/test/sampleRecords';
import { type Journey, journey } from './app';
import { openTab, press, see, seeExactly, signInWithPin } from './steps';

/** From the tab bar, as an organizer comes there. */
async function openOverview({ page, signInAs }: Journey, name: string) {
  await signInAs('olivia');
  await page.getByRole('tab', { name: 'Organize' }).click();
  await press(page, /^View Events/);
  await page.getByPlaceholder('Search by name, description, or venue').first().fill(name);
  await page.getByText('Day Shift').filter({ visible: true }).waitFor({ state: 'hidden' });
  await press(page, new RegExp(`^${name}`));
  await seeExactly(page, 'Event Overview');
}

test('the organizer approves a request, and the guest has a ticket', () =>
  journey(async (walk) => {
    const { page, intercept, anotherPhone } = walk;
    const ben = await anotherPhone();
    await ben.signInAs('ben');
    await openTab(ben.page, 'Tickets');
    await see(ben.page, 'No tickets');
    await openTab(ben.page, 'Home');

    let isOffline = true;
    await intercept('order.updatePendingApprovals', (route, answer) => (isOffline ? route.abort() : answer()));
    await openOverview(walk, 'By Request Only');
    await press(page, 'Approve Pending Guests');

    await press(page, 'Approve Ben');
    await press(page, 'Approve');
    await seeExactly(page, 'Failed to update approval status.');
    isOffline = false;
    await press(page, 'Approve Ben');
    await press(page, 'Approve');
    await seeExactly(page, 'Approval status updated.');

    await openTab(ben.page, 'Tickets');
    await ben.page.getByText('By Request Only').filter({ visible: true }).last().click();
    await ben.page.getByRole('img', { name: 'QR code' }).waitFor();
  }));

test("an event's and its organization's figures follow a purchase", () =>
  journey(async (walk) => {
    const { page, server, anotherPhone } = walk;
    const { _id: eventId, groupId } = sampleRecords(() => server.world).event('neon-harbour');
    const { events, groups } = callAs(server, 'olivia');
    const { totalAttendees = 0 } = await groups.getGroupAnalytics.query({ groupId });
    const { revenue } = await events.getEventAnalytics.query({ eventId });
    const [insta] = (await events.trackingLinks.getTrackingLinks.query({ eventId })).trackingLinks;
    const seeRevenue = (amount: number) => seeExactly(page, `$${Math.round(amount).toLocaleString('en-US')}`);
    await openOverview(walk, 'Neon Harbour');
    await seeRevenue(revenue);
    await press(page, 'Orders');

    const ben = await anotherPhone();
    await ben.signInAs('ben');
    await ben.open('/e/neon-harbour?t=insta');
    for (const name of [/^Buy tickets/, 'Increase General', /^Checkout/, 'Purchase ticket', 'Pay'])
      await press(ben.page, name);
    await ben.page.getByText("YOU'RE GOING").first().waitFor();

    await page.goBack();
    await seeRevenue(revenue + 18);
    await page.getByRole('progressbar', { name: '5 of 121 scanned' }).waitFor();
    await press(page, 'Tracking Links');
    await page.getByLabel(`Tickets sold: ${insta.ticketsSold + 1}`).waitFor();

    for (let pages = 0; pages < 3; pages += 1) await page.goBack();
    await seeExactly(page, (totalAttendees + 1).toLocaleString('en-US'));
  }));

test('a ticket that was ticked by hand is in, though the page was left by another tab', () =>
  journey(async (walk) => {
    const { page, server } = walk;
    await openOverview(walk, 'Neon Harbour');
    await press(page, 'Orders');
    await page.getByPlaceholder('Search by Name, Email, Order #').fill('papadakis');
    await press(page, /^Theo Papadakis/);
    await page
      .getByRole('checkbox', { name: /General/ })
      .first()
      .click();

    const sent = page.waitForResponse(/scan\.scanItems/);
    await page.getByRole('tab', { name: 'Home' }).click();
    await sent;
    const { tickets } = sampleRecords(() => server.world).order('theo-papadakis', 'neon-harbour');
    assert.deepEqual(
      tickets.map(({ scanned }) => scanned),
      [true, false],
    );
  }));

test('door staff find their event again from wherever Back or a link has led them', () =>
  journey(async ({ page, open }) => {
    await open('/orders');
    await signInWithPin(page, 'DOOR01');
    await seeExactly(page, 'Scan Tickets');

    await open('/explore');
    await seeExactly(page, 'Scan Tickets');
    await press(page, 'Private Guest List');
    await seeExactly(page, 'Kiri Ota');
    await page.getByLabel('Search by name').pressSequentially("olivia's ", { delay: 40 });
    await seeExactly(page, 'Olivia’s mother +1 Guests');
    await page.reload();
    await press(page, 'Back');
    await seeExactly(page, 'Scan Tickets');
  }));
