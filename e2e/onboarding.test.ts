import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { inNewYork, journey } from './app';
import { answer, button, chooseThreeCategories, press, signUp, tapTwice } from './steps';

const cover = (page: Page) => page.getByRole('img', { name: 'Your world is waiting' });

test('a new person signs up, walks all steps, and lands on home', () =>
  journey(
    async ({ page, open, server, context }) => {
      await open('/');
      await signUp(page, server.world, 'Zoe');
      await answer(page, 'want the best events?', "Let's do it");

      // With a mouse, a drag of the ring ends in a click on the card beneath it.
      await page.getByRole('checkbox', { name: 'food & drink' }).hover();
      await page.mouse.down();
      for (const x of [235, 155, 195]) await page.mouse.move(x, 520, { steps: 4 });
      await page.mouse.move(195, 560, { steps: 20 });
      await page.mouse.up();
      assert.equal(await page.getByRole('listitem').count(), 0);

      await chooseThreeCategories(page);

      await page.getByRole('heading', { name: 'your city, your world.' }).waitFor();
      await tapTwice(page, 'Continue');
      await answer(page, 'be the first to know.', 'Allow notifications');
      await press(page, 'Allow');

      const consent = context.waitForEvent('page');
      await answer(page, 'tune your feed', 'Connect Spotify');
      await (await consent).getByRole('link', { name: 'Agree' }).click();

      await answer(page, "don't miss your friends.", 'Share contacts');
      await press(page, 'Allow');
      await answer(page, '4 friends on Vexo', 'Follow Vera Castell');
      await press(page, 'Continue');

      const chooser = page.waitForEvent('filechooser');
      await answer(page, 'make it yours', 'Upload profile photo');
      const landscape = sharp({ create: { width: 1800, height: 1200, channels: 3, background: 'teal' } });
      await (await chooser).setFiles({
        name: 'me.png',
        mimeType: 'image/png',
        buffer: await landscape.png().toBuffer(),
      });
      await button(page, 'Change photo').waitFor();
      await press(page, 'Continue');

      await page.getByLabel('Date', { exact: true }).pressSequentially('05051990');
      await page.getByText('May 5, 1990').waitFor();
      await press(page, 'Continue');

      await page.getByRole('textbox', { name: 'Username' }).fill('Zoe_out');
      await page.getByText('This handle is available.').waitFor();
      await press(page, 'Continue');
      await page.waitForURL('**/home');
      await cover(page).waitFor({ state: 'detached' });

      const { accounts, accountFollows, spotifyLinks, pushTokens, uploads } = server.world;
      const zoe = [...accounts.values()].find(({ email }) => email === 'zoe@example.com');
      assert.ok(zoe);
      assert.deepEqual(
        [zoe.username, zoe.dateOfBirth, zoe.selectedTopCategories],
        ['zoe_out', '1990-05-05T00:00:00.000Z', ['food_and_drink', 'parties', 'electronic']],
      );
      assert.ok(spotifyLinks.has(zoe._id));
      assert.ok(pushTokens.some(({ holderId }) => holderId === zoe._id));
      assert.equal(accountFollows.filter(({ followerId }) => followerId === zoe._id).length, 1);
      const { width, height } = await sharp(uploads.get(zoe.avi.slice(-24))?.picture?.body).metadata();
      assert.deepEqual([width, height], [1080, 1080]);

      await page.goBack();
      await page.waitForURL('**/home');
    },
    { ...inNewYork, firstRun: true },
  ));

test('a visitor takes the short path, also across a reload and with reduced motion', () =>
  journey(
    async ({ page, open }) => {
      await open('/');
      await press(page, 'Browse events');
      await answer(page, 'your city, your world.', 'Not now');
      await page.waitForURL('**/allowNotifications');
      await page.reload();
      await answer(page, 'be the first to know.', 'Not now');
      await page.waitForURL('**/home');
      await cover(page).waitFor({ state: 'detached' });

      await open('/');
      await page.waitForURL('**/home');
    },
    { firstRun: true, reducedMotion: 'reduce' },
  ));
