import { randomBytes } from 'node:crypto';
import { getWebOrigins } from '@/domain';
import type { Event } from '../events/records';
import { minutesFromNow, now } from '../instants';
import { notFound } from '../refusal';
import type { World } from '../world';

const MINUTES_TO_OPEN = 5;

/** Where a file that a guest gave as an answer can be opened. A browser brings no session, so the address is the proof. */
export function addressOfAnswerFile(world: World, event: Event, key: string): string {
  const cart = world.carts.get(world.checkoutFiles.get(key)?.cartId ?? '');
  const isAnswer = cart?.eventId === event._id && Object.values(cart.answers).some(({ url }) => url === key);
  if (!isAnswer) throw notFound('file');

  for (const [token, { expiresAt }] of world.fileLinks) if (expiresAt <= now()) world.fileLinks.delete(token);
  const token = randomBytes(24).toString('hex');
  world.fileLinks.set(token, { key, expiresAt: minutesFromNow(MINUTES_TO_OPEN) });
  return `${getWebOrigins().production}/answer-files/${token}`;
}

export function answerFileAt(world: World, token: string) {
  const link = world.fileLinks.get(token);
  return link && link.expiresAt > now() ? world.checkoutFiles.get(link.key) : undefined;
}
