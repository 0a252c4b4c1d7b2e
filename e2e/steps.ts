import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { SAMPLE_PASSWORD } from '../server/world/sample/people';
import type { World } from '../server/world/world';
import { fingersOn, type Point } from './fingers';

type Name = string | RegExp;

/** Of several with one name the last: screens and sheets lie on top of those that came before. */
export const button = (page: Page, name: Name) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

export const press = (page: Page, name: Name) => button(page, name).click();

/** Where a button stands once what it lies on has stopped moving: a sheet may still be growing. */
async function restingPlace(page: Page, name: Name): Promise<Point> {
  await button(page, name).click({ trial: true });
  for (let last: Point = [0, 0]; ; await page.waitForTimeout(300)) {
    const { x, y, width, height } = (await button(page, name).boundingBox()) ?? assert.fail();
    const place: Point = [x + width / 2, y + height / 2];
    if (String(place) === String(last)) return place;
    last = place;
  }
}

export async function tapTwice(page: Page, name: Name) {
  const place = await restingPlace(page, name);
  await (await fingersOn(page)).tapTwice(place);
  await page.waitForTimeout(400); // a press that came sooner would be taken for a third tap
}

/** Timed by the page, which on a busy machine hears of the press later than it was made. */
export async function hold(page: Page, name: Name, ms: number) {
  await button(page, name).hover();
  await page.mouse.down();
  await page.evaluate(`new Promise((resolve) => setTimeout(resolve, ${ms}))`);
  await page.mouse.up();
}

export const see = (page: Page, text: Name) => page.getByText(text).filter({ visible: true }).first().waitFor();

export const seeExactly = (page: Page, text: Name) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** Answers the onboarding's step with this heading. */
export async function answer(page: Page, step: string, name: string) {
  await page.getByRole('heading', { name: step }).waitFor();
  await press(page, name);
}

/** Fills in the login page, which is open already. */
export async function logIn(page: Page, username: string, password = SAMPLE_PASSWORD) {
  const form = page.frameLocator('iframe');
  await form.getByLabel('E-mail or username').fill(username);
  await form.getByLabel('Password', { exact: true }).fill(password);
  await form.getByRole('button', { name: 'Log in', exact: true }).click();
}

/** From a screen that asks for a sign-in to the one that follows. */
export async function signUp(page: Page, { outbox }: World, firstName: string, phone = '2125550107') {
  await press(page, 'Login or Sign up');
  const form = page.frameLocator('iframe');
  await form.getByRole('button', { name: /First time here/ }).click();
  await form.getByLabel('First name').fill(firstName);
  await form.getByLabel('E-mail', { exact: true }).fill(`${firstName.toLowerCase()}@example.com`);
  await form.getByLabel('Mobile number').fill(phone);
  await form.getByLabel('New password').fill('Nights-out-2-dawn');
  await form.getByRole('button', { name: 'Sign up', exact: true }).click();
  await form.getByLabel('Code from the text').click();
  const codes = outbox.slice(-2).map(({ body }) => body.slice(0, 6));
  await form.getByLabel('Code from the text').fill(codes[0]);
  await form.getByLabel('Code from the mail').fill(codes[1]);
  await form.getByRole('button', { name: 'Sign up', exact: true }).click();
}

export async function chooseThreeCategories(page: Page) {
  for (const [place, name] of ['food & drink', 'parties', 'electronic'].entries()) {
    const card = page.getByRole('checkbox', { name });
    // A first press brings the neighbour forward. Of it only the right edge shows.
    if (place) await card.click({ position: { x: 150, y: 100 } });
    await card.click();
    await page.getByRole('listitem').filter({ hasText: name }).waitFor();
  }
  await press(page, 'Done');
}

async function pickDate(page: Page, name: string, day?: string) {
  await press(page, name);
  if (day) await page.getByLabel('Date', { exact: true }).fill(day);
  await press(page, 'Confirm');
  await button(page, 'Confirm').waitFor({ state: 'detached' });
}

/** Fills in all that a new event needs. */
export async function describeEvent(page: Page, name: string) {
  await press(page, 'Upload Flyer');
  await press(page, /^Picture by/);
  await button(page, /^Picture by/).waitFor({ state: 'detached' }); // until then its sheet may take the keyboard back
  await page.getByLabel('Event name').click();
  await page.keyboard.type(name);
  await pickDate(page, 'Start', `${new Date().getFullYear() + 2}-06-01`);
  await pickDate(page, 'End');
  await page.getByLabel('Venue Name').fill('The Hall');
  await page.getByLabel('Address', { exact: true }).pressSequentially('Pier Hall');
  await press(page, /^Pier Hall/);
}

/** From a screen that asks for a sign-in to the event of this PIN. */
export async function signInWithPin(page: Page, pin: string) {
  await press(page, 'Ticket scanner');
  // The field is replaced by one that takes the keyboard, once its page has slid in.
  await page.locator('[aria-label="Confirmation code"]:focus').fill(pin);
}

export async function finishPayoutOnboarding(page: Page) {
  // By key: inside its frame the button seems at rest while the sheet around it still rises.
  await page.frameLocator('iframe').getByRole('button', { name: 'Finish' }).press('Enter');
  await page.getByLabel('Sales: Enabled').waitFor();
}
