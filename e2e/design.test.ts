import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { sampleRecords } from '../server/test/sampleRecords';
import { inNewYork, journey } from './app';
import { button, press } from './steps';

async function chooseFile(page: Page, opener: string, buffer: Buffer) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, opener);
  await (await chooser).setFiles({ name: 'picture.jpg', mimeType: 'image/jpeg', buffer });
}

const greenPicture = () =>
  sharp({ create: { width: 600, height: 400, channels: 3, background: '#11aa55' } })
    .jpeg()
    .toBuffer();

/** Holds a card until it is picked up, and lets it go over another. */
async function drag(page: Page, from: string, to: string) {
  const [card, target] = [button(page, `Edit ${from}`), button(page, `Edit ${to}`)];
  // Away from the edges, where a toast may lie and a drag scrolls the page.
  await target.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await card.hover({ position: { x: 80, y: 20 } });
  const [start, end] = [await card.boundingBox(), await target.boundingBox()];
  assert(start && end);
  await page.mouse.down();
  while (((await card.boundingBox())?.width ?? 0) < start.width * 1.05) await page.waitForTimeout(50);
  await page.mouse.move(end.x + 70, end.y + 20, { steps: 20 });
  // The grid looks at a card's place only as it moves, and a busy page takes many moves as one.
  for (let nudge = 1; ((await target.boundingBox())?.x ?? 0) < end.x + 100; nudge = -nudge) {
    await page.mouse.move(end.x + 70 + 4 * nudge, end.y + 20);
    await page.waitForTimeout(50);
  }
  await page.mouse.up();
}

// Dragging, files and fast typing in a sheet show their faults only in a browser.
test('an organizer gives a page another flyer, order of acts and video', () =>
  journey(async ({ page, open, signInAs, server }) => {
    const event = () => sampleRecords(() => server.world).event('neon-harbour');
    const names = () => event().lineup?.map(({ name }) => name) ?? [];
    const [first, second, third, ...rest] = names();
    event().youtubeLink = 'https://www.youtube.com/watch?v=aqz-KE-bpKQ';
    await signInAs('olivia');
    await open(`/edit-visuals?eventId=${event()._id}`);

    await press(page, 'Flyer');
    await chooseFile(page, 'Upload an image', Buffer.from('<html>Not a picture</html>'));
    await page.getByText('This image was not accepted. Please try another one.').waitFor();
    await press(page, 'Flyer');
    await chooseFile(page, 'Upload an image', await greenPicture());
    await page.locator('img[src*="/pictures/uploads/"]').first().waitFor();
    await page.getByText('Error uploading image.').waitFor({ state: 'hidden' });

    await drag(page, third, first);

    await press(page, 'Remove the YouTube video');
    await press(page, 'Remove');
    await press(page, 'Add Video');
    await page.getByLabel('Search for a YouTube video').fill('zzz');
    await press(page, 'Paste a YouTube URL instead');
    await page.getByLabel('Paste a YouTube URL').pressSequentially('youtube.com/WATCH?V=R6MlUcmOul8&t=42');
    await press(page, 'Done');
    await page.getByRole('dialog').getByTitle('YouTube video').waitFor();
    await press(page, 'Done');
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    const isPageCovered = await button(page, 'Save').evaluate((save) => {
      const { left, bottom } = save.getBoundingClientRect();
      return document.elementFromPoint(left, bottom + 5)?.contains(save);
    });
    assert.ok(isPageCovered, 'A press just below the buttons works a control that nobody sees');
    await press(page, 'Save');
    await button(page, 'View Event').waitFor();
    assert.deepEqual(names(), [third, first, second, ...rest]);
    assert.equal(event().youtubeLink, 'https://youtube.com/WATCH?V=R6MlUcmOul8');
    assert.match(event().flyer, /\/pictures\/uploads\//);
    assert.match(event().flyerPalette?.vibrant ?? '', /^#1.a.5.$/);
  }, inNewYork));
