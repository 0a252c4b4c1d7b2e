import type { Phone } from './app';
import { signInWithPin } from './steps';

/** Signs in with the PIN of "Neon Harbour", and opens one of the things that door staff may do. */
export async function openDoor({ page, open }: Phone, action: 'Scan Tickets' | 'In-Person Payments') {
  await open('/account');
  await signInWithPin(page, 'DOOR01');
  await page.getByText(action, { exact: true }).click();
}
