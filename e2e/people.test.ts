import assert from 'node:assert/strict';
import { test } from 'node:test';
import { inNewYork, journey } from './app';
import { button, press, tapTwice } from './steps';

test('somebody finds friends in their address book, and the own profile counts them', () =>
  journey(
    async ({ page, open, signInAs, intercept }) => {
      const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
      let isCutOff = true;
      await intercept('social.account.followAccount', (route, answer) => (isCutOff ? route.abort() : answer()));

      await signInAs('ada');
      await open('/account');
      await press(/^following 9$/i);
      await press('Import contacts');
      await press('Continue');
      await press('Allow');
      await press('Follow 2 Contacts');
      await page.getByText('Failed to follow account').waitFor();

      isCutOff = false;
      await press('Follow 2 Contacts');
      await page.getByText('Followed all contacts!').waitFor();
      await press('Back');
      await page.getByRole('button', { name: /^following 11$/i }).waitFor();
    },
    { hasSharedContacts: false },
  ));

test('who is blocked no longer finds the profile', () =>
  journey(async ({ page, open, signInAs, anotherPhone }) => {
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
    const yusuf = await anotherPhone();
    await yusuf.signInAs('yusuf');
    await yusuf.open('/p/ada');
    await yusuf.page.getByText('Ada Okafor').waitFor();

    await signInAs('ada');
    await open('/account/social/followers');
    await page.getByPlaceholder('Search followers').fill('yusuf');
    await press('More actions for Yusuf Demir');
    await press('Block Yusuf Demir');
    await press('Block');
    await page.getByText('No accounts found').waitFor();

    await yusuf.page.reload();
    await yusuf.page.getByText('Uh oh, this account does not exist').waitFor();
    assert.equal(await yusuf.page.getByText('Ada Okafor').count(), 0);
  }));

test('the offer of texts goes with the browser’s Back, and the follow stays', () =>
  journey(async ({ page, open, signInAs }) => {
    await signInAs('cleo');
    await open('/search?q=pier');
    const organizer = page.getByRole('button', { name: /^Pier Sessions @/ });
    await organizer.click();
    await page.getByRole('button', { name: 'Follow', exact: true }).click();
    await page.getByText('Stay in the Loop').waitFor();

    await page.goBack();
    await page.getByText('Stay in the Loop').waitFor({ state: 'detached' });
    await organizer.click();
    await page.getByRole('button', { name: 'Following', exact: true }).waitFor();
  }));

test('the second half of a double tap presses neither what it uncovers nor what is leaving', () =>
  journey(async ({ page, open, signInAs, intercept }) => {
    const writes: string[] = [];
    for (const write of ['social.account.blockAccount', 'social.account.followAccount', 'events.reportEvent'])
      await intercept(write, (_, answer) => {
        writes.push(write);
        return answer();
      });
    await signInAs('ada');
    await open('/account/social/followers');
    await press(page, 'More actions for Finn Gallagher');
    await press(page, 'Block Finn Gallagher');
    await tapTwice(page, 'Block'); // lies over somebody's "Follow"
    await button(page, 'More actions for Finn Gallagher').waitFor({ state: 'detached' });
    await tapTwice(page, 'Follow Nora Haddad');
    await press(page, 'Following Nora Haddad');
    await press(page, 'Cancel');

    await open('/explore');
    await button(page, 'Save event').waitFor();
    await page.mouse.move(195, 300);
    await page.mouse.down();
    await button(page, 'Report').waitFor();
    await page.mouse.up();
    await press(page, 'Report');
    await tapTwice(page, 'Submit');
    await page.getByText('Event Reported').waitFor();
    assert.deepEqual(writes, ['social.account.blockAccount', 'social.account.followAccount', 'events.reportEvent']);
  }, inNewYork));
