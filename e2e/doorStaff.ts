import type { Page } from 'playwright-core';
import type { Phone } from './app';

export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** Signs in with the PIN of "Neon Harbour", and opens one of the things that door staff may do. */
export async function openDoor({ page, open }: Phone, action: 'Scan Tickets' | 'In-Person Payments') {
  await open('/account');
  await press(page, 'Ticket scanner');
  // The field is replaced by one that takes the keyboard, once its page has slid in.
  await page.locator('[aria-label="Confirmation code"]:focus').fill('DOOR01');
  await page.getByText(action, { exact: true }).click();
}
