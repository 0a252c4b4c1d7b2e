import { now } from '../instants';
import type { World } from '../world';
import type { SentMessage } from './records';

const MAX_KEPT = 500;

function send(world: World, message: Omit<SentMessage, 'sentAt'>) {
  world.outbox.push({ ...message, sentAt: now() });
  if (world.outbox.length > MAX_KEPT) world.outbox.shift();
}

export const sendMail = (world: World, mail: { to: string; subject: string; body: string }) =>
  send(world, { ...mail, kind: 'mail' });

export const sendText = (world: World, text: { to: string; body: string }) => send(world, { ...text, kind: 'text' });
