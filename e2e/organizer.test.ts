import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { callAs } from '../server/test/callAs';
import { sampleRecords } from '../server/test/sampleRecords';
import { type Journey, journey } from './app';
import { button, openTab, press, see, seeExactly, signInWithPin } from './steps';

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
    await ben.page.getByText('1x RSVP').click();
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
    await press(page, 'Copy insta');
    await press(page, 'Add a tracking link');
    await button(page, 'Create Tracking Link').waitFor();
    // Before the message goes by itself, and where it would lie.
    await page.getByLabel('Name of the link').click({ timeout: 2500 });
    await page.keyboard.press('Escape');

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

/** Presses where the control lies now, as soon as something else is there. Timed by the page, which nothing holds up. */
async function pressTooLate(page: Page, control: Locator, isChanged: string, change: () => void) {
  await control.click({ trial: true });
  const { x, y, width, height } = (await control.boundingBox()) ?? assert.fail();
  const pressed = page.evaluate(`(async () => {
    const frame = () => new Promise(requestAnimationFrame);
    while (!(${isChanged})) await frame();
    await frame();
    const tap = new MouseEvent('click', { bubbles: true, cancelable: true }); // a picture has no click()
    document.elementFromPoint(${x + width - 20}, ${y + height / 2}).dispatchEvent(tap);
    await new Promise((resolve) => setTimeout(resolve, 200));
  })()`);
  change();
  await pressed;
}

test('a press does nothing to what has come under the finger just before', () =>
  journey(async ({ page, server, open, signInAs, intercept }) => {
    const sample = sampleRecords(() => server.world);
    let arrival = Promise.resolve();
    let arrive = () => {};
    const holdAnswers = () => {
      arrival = new Promise((resolve) => {
        arrive = resolve;
      });
    };
    for (const procedure of ['groups.getGroupForTapToPay', 'order.getPendingApprovals'])
      await intercept(procedure, (_, answer) => arrival.then(answer));
    await signInAs('olivia');

    holdAnswers();
    const { groupId, _id } = sample.event('neon-harbour');
    await open(`/groups/${groupId}/event/${_id}`);
    const toEvent = button(page, 'View Event Page');
    await pressTooLate(page, toEvent, "document.querySelector('[role=switch]')", arrive);
    assert.equal(await page.getByRole('switch').isChecked(), true);

    const order = sample.order('theo-papadakis', 'neon-harbour');
    await open(`/groups/${groupId}/event/${_id}/orders/${order._id}`);
    const ticket = page.getByRole('checkbox').first();
    await pressTooLate(page, ticket, "document.querySelector('[role=checkbox][aria-checked=true]')", () => {
      order.tickets[0].scanned = true;
    });
    assert.equal(await ticket.isChecked(), true);

    await open(`/groups/${groupId}/event/${_id}/guest-list`);
    const first = page.getByRole('checkbox', { name: 'Check in Marisol Vey' });
    const { y } = (await first.boundingBox()) ?? assert.fail();
    const isInItsPlace = `document.querySelector('[aria-label$="Ines Calder"]').getBoundingClientRect().y <= ${y}`;
    await pressTooLate(page, first, isInItsPlace, () => void page.getByLabel('Search by name').fill('ines'));
    assert.equal(await page.getByRole('checkbox', { name: 'Check in Ines Calder' }).isChecked(), false);

    const supper = sample.event('quayside-supper');
    await open(`/groups/${supper.groupId}/event/${supper._id}`);
    await press(page, 'Approve Pending Guests');
    const approve = button(page, 'Approve Priya Raman');
    await approve.waitFor();
    await page.goBack();
    const { _id: accountId } = sample.account('priya-raman');
    for (const cart of server.world.carts.values()) if (cart.accountId === accountId) cart.status = 'closed';
    holdAnswers();
    await press(page, 'Approve Pending Guests');
    await pressTooLate(page, approve, '!document.querySelector(\'[aria-label="Approve Priya Raman"]\')', arrive);
    assert.equal(await page.getByText(/^Are you sure/).count(), 0);
    await press(page, 'Approve Kenji Morita');
    await see(page, /^Are you sure/);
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
