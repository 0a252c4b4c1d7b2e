import type { Id } from '../ids';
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

/** News about a person's own tickets: by text, or by mail to who has no number or wants no texts. */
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
