import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { journey } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const see = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();

async function pickPicture(page: Page) {
  const picture = sharp({ create: { width: 600, height: 600, channels: 3, background: 'teal' } });
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  await (await chooser).setFiles({ name: 'logo.jpg', mimeType: 'image/jpeg', buffer: await picture.jpeg().toBuffer() });
}

test('an organization is founded once, and its profile shows what its settings say', () =>
  journey(
    async ({ page, open, signInAs, intercept, server }) => {
      let isOffline = true;
      await intercept('groups.createNewGroup', (route, answer) => (isOffline ? route.abort() : answer()));
      await signInAs('ben');
      await open('/groups/create');
      await see(page, 'Canada');

      const name = field(page, 'What is your organization called?');
      await name.fill('Ab');
      await button(page, 'Continue').click();
      await see(page, 'Group name must be at least 3 characters');
      await name.fill('Abbey Nights');
      await button(page, /^Country/).click();
      await field(page, 'Search Countries').fill('GERM');
      await page.getByRole('radio').click();
      await button(page, 'Done').click();
      await button(page, 'Choose image').click();
      await pickPicture(page);
      await see(page, 'Choose a different image');

      await button(page, 'Continue').click();
      await see(page, 'Check your connection and try again.');
      isOffline = false;
      await button(page, 'Continue').dblclick();
      await see(page, 'Successfully created organization!');
      const founded = [...server.world.groups.values()].filter((group) => group.name === 'Abbey Nights');
      assert.deepEqual(
        founded.map(({ currency }) => currency),
        ['EUR'],
      );
      assert.match(founded[0].aviLocation, /uploads/);

      // The profile is held from here on, so each save has to make it stale.
      await button(page, /^Edit Profile/).click();
      await button(page, 'View profile').click();
      await see(page, 'Follow');
      await button(page, 'Back').click();

      await button(page, /^Organization Description/).click();
      await field(page, 'Description').fill('Vespers, then techno.');
      await button(page, 'Done').click();
      await see(page, 'Group settings updated!');
      await button(page, /^Custom Links/).click();
      await button(page, '+ Add Link').click();
      await field(page, 'Title').fill('Door policy');
      await field(page, 'URL').fill('www.abbey.example/door');
      await button(page, 'Done').click();
      await see(page, 'abbey.example');
      await button(page, 'Edit Door policy').click();
      await field(page, 'Title').fill('House rules');
      await button(page, 'Save').click();
      await button(page, 'Back').click();
      await see(page, '+ Add Link');
      await button(page, 'Back').tap(); // one step, though the next page's Back comes to lie under the finger

      await button(page, 'View profile').click();
      await see(page, 'Vespers, then techno.');
      await see(page, 'House rules');
    },
    { locale: 'en-CA' },
  ));
