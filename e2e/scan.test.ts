import assert from 'node:assert/strict';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { after, test } from 'node:test';
import sharp from 'sharp';
import { sampleRecords } from '../server/test/sampleRecords';
import { journey } from './app';
import { openDoor } from './doorStaff';
import { readCode } from './readCode';
import { press } from './steps';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'vexo-camera-'));
after(() => fs.rmSync(folder, { recursive: true }));

/** Chromium's camera shows this file, which it reads each time that it is opened. */
const film = path.join(folder, 'ticket.mjpeg');
const browserArgs = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`];

test('a ticket is bought, the camera reads its code and lets the guest in, and only once', () =>
  journey(
    async ({ page, open, signInAs, server, anotherPhone }) => {
      await signInAs('ben');
      await open('/e/neon-harbour');
      await press(page, 'Buy tickets from $20.00');
      await press(page, 'Increase General');
      await press(page, 'Checkout – $20.00');
      await press(page, 'Purchase ticket');
      await press(page, 'Pay');
      await press(page, /^View Tickets?$/);
      await readCode(page);
      await sharp(await page.screenshot())
        .resize(390, 844)
        .jpeg({ quality: 90 })
        .toFile(film);

      const staff = await anotherPhone({ permissions: ['camera'] });
      // The network is gone just when the reader of codes is first asked for.
      await staff.context.route(/\.wasm/, (route) => route.abort(), { times: 1 });
      await openDoor(staff, 'Scan Tickets');
      await staff.page.getByText('1 ticket scanned').waitFor();
      const [ticket] = sampleRecords(() => server.world).order('ben', 'neon-harbour').tickets;
      assert.equal(ticket.scanned, true);

      // The ticket stays in front of the camera.
      await staff.page.getByText('No available tickets').waitFor();
      await staff.page.getByRole('link', { name: /^Order #/ }).click();
      await staff.page.waitForURL(/\/scan\/orders\/\w+/);
    },
    { browserArgs },
  ));

test('two friends get in, also when the answer to their check-in gets lost', () =>
  journey(async (staff) => {
    const { page, server, loseAnswers } = staff;
    const { _id, tickets } = sampleRecords(() => server.world).order('theo-papadakis', 'neon-harbour');
    await openDoor(staff, 'Scan Tickets');
    await page.getByLabel('Test code').fill(_id);
    await page.keyboard.press('Enter');
    await press(page, 'Select all available tickets');

    const mend = await loseAnswers('scan.scanItems');
    await press(page, 'Scan');
    await page.getByText('Something went wrong while scanning tickets').waitFor();
    assert.deepEqual(
      tickets.map(({ scanned }) => scanned),
      [true, true],
    );
    mend();
    await press(page, 'Scan');
    await page.getByText('2 tickets scanned').waitFor();
  }));
