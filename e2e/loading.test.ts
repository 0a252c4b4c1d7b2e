import assert from 'node:assert/strict';
import fs from 'node:fs';
import path from 'node:path';
import { test } from 'node:test';
import { inNewYork, journey } from './app';
import { button, openTab, press, see } from './steps';

const folder = path.join(__dirname, '../dist/web/_expo/static/js/web');

/** Words that stand in the code of one subject only. */
const OTHERS = {
  onboarding: 'want the best events?',
  'the animation player': 'setWasmUrl',
  'the editor': 'Upload Flyer',
  'the scanner': 'Scan Anyway',
  'door sales': 'Create Custom Amount',
  finance: 'Transfer Balance',
  "the developers' screens": 'No debug settings found',
};

const subjectsIn = (files: string[]) => {
  const code = files.map((file) => fs.readFileSync(path.join(folder, file), 'utf8')).join('');
  return Object.entries(OTHERS).flatMap(([subject, words]) => (code.includes(words) ? subject : []));
};

test("an attendee loads none of the others' code", () =>
  journey(async ({ page, open, signInAs }) => {
    const loaded = new Set<string>();
    page.on('request', (request) => request.url().endsWith('.js') && loaded.add(path.basename(request.url())));

    await signInAs('ada');
    await see(page, 'Neon Harbour');
    await openTab(page, 'Explore');
    await button(page, /^Get Tickets/).waitFor();
    await openTab(page, 'Tickets');
    await see(page, 'Your tickets');
    await open('/account/accountSettings');
    await see(page, 'Alert Preferences');
    await open('/e/neon-harbour');
    for (const name of [/^Buy tickets/, 'Increase General', /^Checkout/, 'Purchase ticket', 'Pay'])
      await press(page, name);
    await see(page, "YOU'RE GOING");

    assert.deepEqual(subjectsIn([...loaded]), []);
    assert.deepEqual(subjectsIn(fs.readdirSync(folder)), Object.keys(OTHERS));
  }, inNewYork));
