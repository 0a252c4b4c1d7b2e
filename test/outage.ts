import { CALL_ID_HEADER_KEY } from '@/domain/headers';

/**
 * `OUTAGE=8 npx jest src` walks through the writes of all screens with a network that goes away for eight seconds as
 * soon as a write has arrived. The server has done the work then, and no test may notice more than the wait.
 * The time runs a hundred times faster.
 */
const SECOND = 10;
const outageMs = Number(process.env.OUTAGE ?? 0) * SECOND;

/** How long the app asks again. Without an outage no test waits for an answer that never comes. */
export const patienceOfTests = outageMs
  ? { pauseMs: SECOND, silenceMs: 9 * SECOND, readsMs: 2 * SECOND }
  : { pauseMs: 0, silenceMs: 0, readsMs: 100 };

/** The id of a write, which is the same when it is sent again. */
export const callIdIn = (init?: RequestInit) => new Headers(init?.headers).get(CALL_ID_HEADER_KEY);

/** When each write has its answer, by its id. */
const heardAt = new Map<string, number>();

export async function throughOutage(init: RequestInit | undefined, answer: () => Promise<Response>) {
  const response = await answer();
  const callId = callIdIn(init);
  if (!callId || !outageMs) return response;
  if (!heardAt.has(callId)) heardAt.set(callId, Date.now() + outageMs);
  if (Date.now() < (heardAt.get(callId) ?? 0)) throw new TypeError('Network request failed');
  return response;
}
