import { CALL_ID_HEADER_KEY } from '@/domain/headers';
import { SenderHasLeft } from '@/services/api/errors';
import { queryClient } from '@/services/api/queryClient';

/**
 * `OUTAGE=8 npx jest src 2>&1 | grep OUTAGE` walks through the writes of all screens with a network that goes away for
 * eight seconds as soon as a write has arrived, and prints what is then told otherwise than the server has answered.
 * The time runs twenty times faster, so tests that measure it themselves fail; only the printed lines count.
 */
const SECOND = 50;
const outageMs = Number(process.env.OUTAGE ?? 0) * SECOND;

/** How long the app asks again. Without an outage no test waits for an answer that never comes. */
export const patienceOfTests = outageMs
  ? { pauseMs: SECOND, silenceMs: 9 * SECOND, readsMs: 2 * SECOND }
  : { pauseMs: 0, silenceMs: 0, readsMs: 100 };

/** The id of a write, which is the same when it is sent again. */
export const callIdIn = (init?: RequestInit) => new Headers(init?.headers).get(CALL_ID_HEADER_KEY);

let awayUntil = 0;

/** To be called before each test: some set the time themselves. */
export function mendOutage() {
  awayUntil = 0;
}

/** What the server has said to each procedure's last write. */
const wasDone = new Map<string, boolean>();

/** The network is back for at least as long as it was away. */
export async function throughOutage(procedure: string, init: RequestInit | undefined, answer: () => Promise<Response>) {
  if (!callIdIn(init) || !outageMs) return answer();
  if (Date.now() < awayUntil) throw new TypeError('Network request failed');
  const isLeaving = Date.now() >= awayUntil + outageMs;
  if (isLeaving) awayUntil = Date.now() + outageMs;
  const response = await answer();
  wasDone.set(procedure, response.ok);
  if (isLeaving) throw new TypeError('Network request failed');
  return response;
}

const writes = queryClient.getMutationCache();

/** Calls that a test itself stands before are left out. */
export const watchOutcomes = (isCutOff: (procedure: string) => boolean) =>
  writes.subscribe((event) => {
    if (event.type !== 'updated' || !['success', 'error'].includes(event.action.type)) return;
    // A test that ends signs out and empties the caches, and then nobody is told.
    if (event.mutation.state.error instanceof SenderHasLeft || !writes.getAll().includes(event.mutation)) return;
    const procedure = [event.mutation.options.mutationKey?.[0]].flat().join('.');
    const isToldAsDone = event.action.type === 'success';
    if (isCutOff(procedure) || (wasDone.get(procedure) ?? isToldAsDone) === isToldAsDone) return;
    process.stderr.write(`OUTAGE: ${procedure} is told as ${isToldAsDone ? 'done' : 'failed'}, and was not\n`);
  });
