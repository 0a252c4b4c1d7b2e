import { randomInt } from 'node:crypto';
import { minutesFromNow, now } from '../instants';
import { Refusal } from '../refusal';
import type { World } from '../world';
import type { CodeUse } from './records';

const MINUTES_VALID = 10;
const WRONG_TRIES = 5;

const keyOf = ({ accountId, purpose }: CodeUse) => `${accountId} ${purpose}`;

/** Six digits that prove an address. They take the place of the code before them. */
export function issueCode(world: World, use: CodeUse): string {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  world.codes.set(keyOf(use), { ...use, code, expiresAt: minutesFromNow(MINUTES_VALID), triesLeft: WRONG_TRIES });
  return code;
}

export function runningCode(world: World, use: CodeUse) {
  const issued = world.codes.get(keyOf(use));
  return issued?.address === use.address && issued.expiresAt > now() ? issued : undefined;
}

/** Uses the code up, or refuses. */
export function redeemCode(world: World, use: CodeUse, code: string) {
  const issued = runningCode(world, use);
  if (!issued?.triesLeft) throw new Refusal('BAD_REQUEST', 'This code is no longer valid. Please ask for a new one.');
  if (issued.code !== code) {
    issued.triesLeft -= 1;
    throw new Refusal('BAD_REQUEST', 'That is not the code we sent.');
  }
  world.codes.delete(keyOf(use));
}
