import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { sampleRecords } from '../server/test/sampleRecords';
import { acceptTerms, currentTerms } from '../server/world/accounts/terms';
import { isHeld } from '../server/world/guests/guests';
import { journey } from './app';
import { readCode } from './readCode';
import { openTab, press, see } from './steps';

test('a ticket is sent and accepted, and only the new code holds it', () =>
  journey(async ({ page: ada, open, signInAs, loseAnswers, server, anotherPhone }) => {
    const sample = sampleRecords(() => server.world);
    const adasOrder = sample.order('ada', 'neon-harbour');
    const transfersBefore = server.world.transfers.size;
    const admittedBy = async (page: Page) => {
      const order = server.world.orders.get((await readCode(page)).split('/').at(-1) ?? '');
      return order?.tickets.filter(isHeld).map(({ name }) => name);
    };

    await signInAs('ada');
    await open(`/orders?accountOrderId=${adasOrder._id}`);
    await ada.getByText('Transfer Tickets').click();
    await ada.getByRole('checkbox', { name: 'VIP' }).click();
    await press(ada, 'Continue');
    await ada.getByPlaceholder('Enter phone number').pressSequentially('2125550142');
    await ada.getByRole('checkbox', { name: 'Ben', checked: true }).waitFor();
    await press(ada, 'Continue');

    // No answer comes for a while, and the next try is a double press.
    const mend = await loseAnswers('order.transfer.transferTickets');
    await press(ada, "All Good, Let's Send");
    await see(ada, 'Failed to transfer tickets');
    mend();
    await ada.getByRole('button', { name: "All Good, Let's Send" }).dblclick();
    await see(ada, 'Your ticket is on its way');
    assert.equal(server.world.transfers.size, transfersBefore + 1);
    await press(ada, 'Done');
    await see(ada, 'Transfer pending');

    const { page: ben, ...bensPhone } = await anotherPhone();
    await bensPhone.signInAs('ben');
    await bensPhone.open('/orders');
    await ben.getByText("You've been sent 1 ticket! Tap to accept.").click();
    await press(ben, 'Accept Transfer');
    await press(ben, 'Yes');
    await press(ben, 'View Ticket');
    await see(ben, 'Your Order');
    assert.deepEqual(await admittedBy(ben), ['VIP']);

    await open(`/orders?accountOrderId=${adasOrder._id}`);
    await see(ada, 'Your Order');
    assert.deepEqual(await admittedBy(ada), ['General', 'General']);
  }));

test('a ticket is returned, offered to who waits, bought, and refunded once', () =>
  journey(async ({ page: ben, open, signInAs, server, anotherPhone }) => {
    const sample = sampleRecords(() => server.world);
    const seller = 'nora-haddad';
    const { _id: sellerId } = sample.account(seller);
    acceptTerms(server.world, sellerId, {
      key: 'terms_of_service',
      termsVersionId: currentTerms().terms_of_service.id,
    });
    const sold = sample.order(seller, 'velvet-hour');

    await signInAs('ben');
    await open('/e/velvet-hour');
    await press(ben, 'Get Tickets');
    await ben
      .getByRole('button', { name: /Join waitlist/ })
      .first()
      .click();
    await see(ben, 'Waitlist up to 4 tickets.');
    await press(ben, 'Join waitlist');
    await see(ben, "You're on the Waitlist");

    const { page: nora, ...norasPhone } = await anotherPhone();
    await norasPhone.open(`/magic/${btoa(server.sessions.issue({ id: sellerId, type: 'account' }))}`);
    await nora.waitForURL('**/home');
    await norasPhone.open(`/orders?accountOrderId=${sold._id}`);
    await nora.getByText('Return tickets to waitlist').click();
    await press(nora, 'Increase Stalls');
    await press(nora, 'Return to waitlist');
    await see(nora, 'Your ticket has been returned');

    const link = /\/waitlist\/\w+/.exec(server.world.outbox.at(-1)?.body ?? '');
    await open(link?.[0] ?? assert.fail('Ben was not told'));
    await press(ben, /View Offer/);
    await press(ben, 'Purchase ticket');
    await press(ben, 'Decline');
    await see(ben, 'Your card was declined.');
    assert.equal(sold.refunded, 0);
    await press(ben, 'Pay');
    await see(ben, "YOU'RE GOING");

    await server.handle(new Request('http://localhost:4000/dev/checkout', { method: 'POST', body: '{}' })); // the minute's round
    const refunds = server.world.standInPayments.records.get(sold.cartId ?? '')?.refunds;
    assert.deepEqual([...(refunds?.values() ?? [])], [3200]);
    assert.equal(sold.tickets.filter(isHeld).length, 1);
    assert.equal(sample.order('ben', 'velvet-hour').tickets.length, 1);
  }));

test('who is asked twice to prove another number can type it', () =>
  journey(async ({ page, open, signInAs, server }) => {
    const { _id } = sampleRecords(() => server.world).transferTo('invited');
    await signInAs('ben');
    await open(`/orders?transfer=${_id}`);
    await press(page, 'Confirm');
    await see(page, 'New Phone');
    await press(page, 'Back');
    await openTab(page, 'Tickets');
    await page.evaluate("document.dispatchEvent(new Event('visibilitychange'))"); // back from another app
    await press(page, 'Confirm');
    await see(page, 'New Phone');
    await page.getByLabel('New Phone').fill('2125550198');
  }));
