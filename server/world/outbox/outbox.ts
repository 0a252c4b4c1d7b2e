import { supportEmail } from '../../settings';
import type { Id } from '../ids';
import { now } from '../instants';
import type { World } from '../world';
import type { SentMessage } from './records';

const MAX_KEPT = 500;

function send(world: World, message: Omit<SentMessage, 'sentAt'>) {
  world.outbox.push({ ...message, sentAt: now() });
  if (world.outbox.length > MAX_KEPT) world.outbox.shift();
}

export type Letter = { subject: string; body: string; replyTo?: string };

export const sendMail = (world: World, mail: Letter & { to: string }) => send(world, { ...mail, kind: 'mail' });

/** To the people who run Vexo. */
export const mailSupport = (world: World, letter: Letter) => sendMail(world, { ...letter, to: supportEmail });

export const sendText = (world: World, text: { to: string; body: string }) => send(world, { ...text, kind: 'text' });

/** For what people keep or answer: a mail, or a text to those without an e-mail address. */
export function write(world: World, { email, phone }: { email?: string; phone?: string }, letter: Letter) {
  if (email) sendMail(world, { ...letter, to: email });
  else if (phone) sendText(world, { to: phone, body: `${letter.subject}\n${letter.body}` });
}

/** For news about a person's own tickets: a text, or a mail to those who have no number or want no texts. */
export function tell(world: World, accountId: Id, { subject, body }: { subject: string; body: string }) {
  const { phone, email } = world.accounts.get(accountId) ?? {};
  const refusesTexts = world.optIns.some(
    (record) =>
      record.accountId === accountId &&
      record.optInType === 'vexo-sms' &&
      (record.optIns.transactional?.smsOptIn ?? 'yes') !== 'yes',
  );
  if (phone && !refusesTexts) sendText(world, { to: phone, body });
  else if (email) sendMail(world, { to: email, subject, body });
}
