import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { journey } from './app';
import { button, hold } from './steps';

test('two people talk in a feed, one reacts, and the other sees it', () =>
  journey(async ({ page: dan, open, signInAs, intercept, anotherPhone }) => {
    const organizer = await anotherPhone();
    const olivia = organizer.page;
    // The feed looks for news every half minute.
    const waitForNews = async (page: Page, news: string) => {
      for (let polls = 0; polls < 100 && !(await page.getByText(news).count()); polls += 1) {
        await page.clock.fastForward(30_000);
        await page.waitForTimeout(300);
      }
      await page.getByText(news).waitFor();
    };
    await Promise.all([dan.clock.install(), olivia.clock.install()]);

    await signInAs('dan');
    await open('/e/paper-lanterns');
    await dan.getByText('Start the conversation').click();
    await dan.getByPlaceholder('Add a comment').waitFor();

    await organizer.signInAs('olivia');
    await organizer.open('/e/paper-lanterns/activity-feed');
    await olivia.getByPlaceholder('Add a comment').fill('Doors at 9');
    await button(olivia, 'Send').dblclick();
    await waitForNews(dan, 'Doors at 9');
    await dan.getByRole('link', { name: 'Harbour Nights' }).waitFor();

    let isCutOff = true;
    await intercept('stream.addCommentReply', (route, answer) => (isCutOff ? route.abort() : answer()));
    await button(dan, 'Reply').click();
    await dan.getByPlaceholder('Add a reply').fill('On both days?');
    await button(dan, 'Send').click();
    await dan.getByText('Reply Failed').waitFor();
    assert.equal(await dan.getByPlaceholder('Add a reply').inputValue(), 'On both days?');
    isCutOff = false;
    await button(dan, 'Send').click();

    await waitForNews(olivia, 'View 1 reply');
    await button(olivia, 'View 1 reply').click();
    await olivia.getByText('On both days?').waitFor();
    await button(olivia, 'Add a reaction').click();
    await olivia.getByRole('textbox', { name: 'Search emoji' }).pressSequentially('thumbs');
    await button(olivia, 'thumbs up').click();

    await waitForNews(dan, '👍');
    await hold(dan, 'thumbs up, 1', 800);
    await dan.getByRole('link', { name: 'Olivia Brandt', exact: true }).waitFor();
  }));
