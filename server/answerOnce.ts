import type { World } from './world/world';

const MAX_KEPT = 1000;

/** What is known of the calls ends with the world that they have changed. */
const answersOf = new WeakMap<World, Map<string, Promise<unknown>>>();

type Answered = { ok: true } | { ok: false; error: { code: string } };

/**
 * Carries out each call once, by its idempotency key. A phone whose answer got lost sends the same call again, and gets
 * the first answer, whatever has happened in between. A crash is no answer: the next try may do better.
 */
export function answerOnce<Answer extends Answered>(
  world: World,
  call: string,
  answer: () => Promise<Answer>,
): Promise<Answer> {
  const answers = answersOf.get(world) ?? new Map<string, Promise<unknown>>();
  answersOf.set(world, answers);
  const known = answers.get(call) as Promise<Answer> | undefined;
  if (known) return known;
  const first = answer();
  answers.set(call, first);
  void first.then((end) => {
    if (!end.ok && end.error.code === 'INTERNAL_SERVER_ERROR') answers.delete(call);
  });
  const [oldest] = answers.keys();
  if (answers.size > MAX_KEPT) answers.delete(oldest);
  return first;
}
