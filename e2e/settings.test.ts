import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { journey } from './app';
import { button, press, seeExactly } from './steps';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function pickPicture(page: Page) {
  // As large as a camera's: a logo may have 5 MB.
  const noise = { type: 'gaussian', mean: 128, sigma: 60 } as const;
  const picture = sharp({ create: { width: 1600, height: 1600, channels: 3, noise, background: 'teal' } });
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose from library');
  await (await chooser).setFiles({ name: 'logo.png', mimeType: 'image/png', buffer: await picture.png().toBuffer() });
}

test('an organization is founded once, and its profile shows what its settings say', () =>
  journey(
    async ({ page, open, signInAs, intercept, server }) => {
      let isOffline = true;
      await intercept('groups.createNewGroup', (route, answer) => (isOffline ? route.abort() : answer()));
      await signInAs('ben');
      await open('/groups/create');
      await seeExactly(page, 'Canada');

      const name = field(page, 'What is your organization called?');
      await name.fill('Ab');
      await press(page, 'Continue');
      await seeExactly(page, 'Group name must be at least 3 characters');
      await press(page, /^Country/);
      await page.reload();
      await field(page, 'Search Countries').fill('GERM');
      await page.getByRole('radio').click();
      await press(page, 'Done');
      await name.fill('Abbey Nights');
      await press(page, 'Choose image');
      await pickPicture(page);
      await seeExactly(page, 'Choose a different image');

      await press(page, 'Continue');
      await seeExactly(page, 'Check your connection and try again.');
      isOffline = false;
      await button(page, 'Continue').dblclick();
      await seeExactly(page, 'Successfully created organization!');
      const founded = [...server.world.groups.values()].filter((group) => group.name === 'Abbey Nights');
      assert.deepEqual(
        founded.map(({ currency }) => currency),
        ['EUR'],
      );
      assert.match(founded[0].aviLocation, /uploads/);

      // The profile is held from here on, so each save has to make it stale.
      await press(page, /^Edit Profile/);
      await press(page, 'View profile');
      await seeExactly(page, 'Follow');
      await press(page, 'Back');

      await press(page, /^Organization Description/);
      await field(page, 'Description').fill('Vespers, then techno.');
      await press(page, 'Done');
      await seeExactly(page, 'Group settings updated!');
      await press(page, /^Custom Links/);
      await press(page, '+ Add Link');
      await field(page, 'Title').fill('Door policy');
      await field(page, 'URL').fill('www.abbey.example/door');
      await press(page, 'Done');
      await seeExactly(page, 'abbey.example');
      await press(page, 'Edit Door policy');
      await field(page, 'Title').fill('House rules');
      await press(page, 'Save');
      await press(page, 'Back');
      await seeExactly(page, '+ Add Link');
      await button(page, 'Back').tap(); // one step, though the next page's Back comes to lie under the finger

      await press(page, 'View profile');
      await seeExactly(page, 'Vespers, then techno.');
      await seeExactly(page, 'House rules');
    },
    { locale: 'en-CA' },
  ));
