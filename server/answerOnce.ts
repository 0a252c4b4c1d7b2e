import type { World } from './world/world';

const MAX_KEPT = 1000;

const answersOf = new WeakMap<World, Map<string, Promise<unknown>>>();

/**
 * Carries out a call once. A phone whose answer got lost sends the same call again, and gets the first answer, whatever
 * has happened in between.
 */
export function answerOnce<Answer>(world: World, call: string, answer: () => Promise<Answer>): Promise<Answer> {
  const answers = answersOf.get(world) ?? new Map<string, Promise<unknown>>();
  answersOf.set(world, answers);
  const known = answers.get(call) as Promise<Answer> | undefined;
  if (known) return known;
  const first = answer();
  answers.set(call, first);
  const [oldest] = answers.keys();
  if (answers.size > MAX_KEPT) answers.delete(oldest);
  return first;
}
