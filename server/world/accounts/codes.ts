import { randomInt } from 'node:crypto';
import { readCode } from '@/domain';
import { minutesFromNow, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { CodeUse } from './records';

const MINUTES_VALID = 10;
const WRONG_TRIES = 5;
const SENDS = 4;

const keyOf = ({ accountId, purpose, address }: CodeUse) => [accountId, purpose, address].join(' ');

function runningCode(world: World, use: CodeUse) {
  const issued = world.codes.get(keyOf(use));
  return issued && issued.expiresAt > now() ? issued : undefined;
}

/**
 * Sends six digits that prove an address. Who asks again gets the same ones, as new ones would bring new tries. Each
 * address gets only a few messages, because anybody can ask for them. Returns whether one was sent.
 */
export function sendCode(world: World, use: CodeUse, send: (code: string) => void) {
  const { code, triesLeft, sendsLeft } = runningCode(world, use) ?? {
    code: String(randomInt(1_000_000)).padStart(6, '0'),
    triesLeft: WRONG_TRIES,
    sendsLeft: SENDS,
  };
  if (!triesLeft) {
    throw new Refusal('TOO_MANY_REQUESTS', 'Too many wrong codes. Please ask for a new one in ten minutes.');
  }
  if (!sendsLeft) return false;
  const expiresAt = minutesFromNow(MINUTES_VALID);
  world.codes.set(keyOf(use), { ...use, code, triesLeft, sendsLeft: sendsLeft - 1, expiresAt });
  send(code);
  return true;
}

export type CodeRefusals = { wrong: string; spent: string };

const REFUSALS: CodeRefusals = {
  wrong: 'That is not the code we sent.',
  spent: 'This code is no longer valid. Please ask for a new one.',
};

/** Refuses a code that doesn't hold. A good one stays good until the returned function uses it up. */
export function demandCode(world: World, use: CodeUse, code: string, refusals = REFUSALS) {
  const issued = runningCode(world, use);
  if (!issued?.triesLeft) throw new Refusal('BAD_REQUEST', refusals.spent);
  if (issued.code !== readCode(code)) {
    issued.triesLeft -= 1;
    throw new Refusal('BAD_REQUEST', refusals.wrong);
  }
  return () => void world.codes.delete(keyOf(use));
}
