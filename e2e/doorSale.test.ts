import assert from 'node:assert/strict';
import { test } from 'node:test';
import { sampleRecords } from '../server/test/sampleRecords';
import { inNewYork, journey } from './app';
import { openDoor } from './doorStaff';
import { fingersOn } from './fingers';
import { button, press } from './steps';

/** Guests type their numbers as they do at home. */
const sellerFromIndia = { ...inNewYork, locale: 'en-IN' };

test('the door sells from the list to the receipt, and charges once when an answer gets lost', () =>
  journey(async (staff) => {
    const { page, server } = staff;
    const sample = sampleRecords(() => server.world);
    sample.event('neon-harbour').startUtc = new Date().toISOString();
    const { records } = server.world.standInPayments;
    const earlier = records.size;
    const payments = () => [...records.values()].slice(earlier).map(({ status, cents }) => `${status} ${cents}`);

    await openDoor(staff, 'In-Person Payments');
    await press(page, '+ Create Custom Amount');
    await page.getByLabel('Custom Amount Name').fill('Coat check');
    await page.getByLabel('Amount', { exact: true }).fill('8');
    await page.keyboard.press('Enter');
    await press(page, 'Increase Coat check');
    await press(page, 'Increase General');
    await press(page, 'Increase General');
    await press(page, 'Checkout');
    await page.getByLabel('Total $49.00').waitFor();
    await page.getByRole('button', { name: 'Charge', exact: true }).dblclick();
    await press(page, 'Tap card');
    await page.getByText('Order Confirmed').waitFor();
    await page.keyboard.type('(212) 555-0142');
    await press(page, 'Send Receipt');
    await press(page, 'OK');
    const order = sample.order('ben', 'neon-harbour');
    assert.deepEqual(
      order.tickets.map(({ scanned }) => scanned),
      [true, true],
    );
    assert.equal(server.world.outbox.at(-1)?.to, 'ben@example.com');

    const more = button(page, 'Increase Coat check');
    await more.click({ trial: true });
    const { x, y } = (await more.boundingBox()) ?? assert.fail();
    const { drag } = await fingersOn(page);
    await drag([
      [x - 50, y],
      [x - 120, y],
    ]);
    await press(page, 'Remove');
    await more.waitFor({ state: 'detached' });

    await press(page, 'Increase General');
    await press(page, 'Checkout');
    await press(page, 'Charge');
    await press(page, 'Tap, lose the answer');
    await page.getByText('Order Confirmed').waitFor();
    assert.deepEqual(payments(), ['paid 4900', 'paid 2000']);
  }, sellerFromIndia));
