import { randomInt } from 'node:crypto';
import { minutesFromNow, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { CodeUse } from './records';

const MINUTES_VALID = 10;
const WRONG_TRIES = 5;
const RESENDS = 3;

const keyOf = ({ accountId, purpose, address }: CodeUse) => `${accountId ?? address} ${purpose}`;

/** Six digits that prove an address. They take the place of the code before them. */
export function issueCode(world: World, use: CodeUse): string {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const expiresAt = minutesFromNow(MINUTES_VALID);
  world.codes.set(keyOf(use), { ...use, code, expiresAt, triesLeft: WRONG_TRIES, resendsLeft: RESENDS });
  return code;
}

export function runningCode(world: World, use: CodeUse) {
  const issued = world.codes.get(keyOf(use));
  return issued?.address === use.address && issued.expiresAt > now() ? issued : undefined;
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
  if (issued.code !== code) {
    issued.triesLeft -= 1;
    throw new Refusal('BAD_REQUEST', refusals.wrong);
  }
  return () => void world.codes.delete(keyOf(use));
}
