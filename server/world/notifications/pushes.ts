import type { Id } from '../ids';
import type { World } from '../world';
import type { PushTokens, SentPush } from './records';

const MAX_KEPT = 100;

/** A phone belongs to the sign-in that registered it last, and without one to nobody. */
export function registerPushTokens(world: World, tokens: PushTokens, holder?: { holderId: Id; loginId: string }) {
  world.pushTokens = world.pushTokens.filter(
    ({ expoToken, deviceToken }) => expoToken !== tokens.expoToken && deviceToken !== tokens.deviceToken,
  );
  if (holder) world.pushTokens.push({ ...tokens, ...holder });
}

export function freePushTokens(world: World, endedLoginId: string) {
  world.pushTokens = world.pushTokens.filter(({ loginId }) => loginId !== endedLoginId);
}

/** Reaches every phone of the person. */
export function sendPush(world: World, push: Omit<SentPush, 'deviceToken' | 'status'>) {
  const phones = world.pushTokens.filter(({ holderId }) => holderId === push.accountId);
  const sent = phones.map(({ deviceToken }): SentPush => ({ ...push, deviceToken, status: 'waiting' }));
  world.sentPushes = [...world.sentPushes, ...sent].slice(-MAX_KEPT);
  return sent.length;
}

/** What waits for a phone. The tap that starts the app is handed over only at a start. */
export function collectPushes(world: World, deviceToken: string, { isStarting }: { isStarting: boolean }) {
  const holderId = world.pushTokens.find((tokens) => tokens.deviceToken === deviceToken)?.holderId;
  const waiting = world.sentPushes.filter(
    (push) => push.deviceToken === deviceToken && push.accountId === holderId && push.status === 'waiting',
  );
  const pushes = waiting.filter(({ arrival }) => isStarting || arrival !== 'starting');
  for (const push of pushes) push.status = 'delivered';
  return { pushes, mustRestart: pushes.length < waiting.length };
}

export function trackPushOpen(world: World, messageId: string) {
  for (const push of world.sentPushes) {
    if (push.messageId === messageId && push.status === 'delivered') push.status = 'opened';
  }
}
