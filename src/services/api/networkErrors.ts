import { TRPCClientError, type TRPCLink } from '@trpc/client';
import { observable } from '@trpc/server/observable';
import type { AppRouter } from '../../../server/router';
import { callIdOf } from './oneCall';

const TIMEOUT_MS = 20_000;
/** For the retry after a timeout. The server has most often done the work by then, and only repeats its answer. */
const REPEATED_TIMEOUT_MS = 4000;

type Timeouts = { timeoutMs?: number; repeatedTimeoutMs?: number };

/** The inputs of writes that have timed out. One that failed at once isn't here: its retry may need the whole time. */
const waited = new WeakSet<object>();

/**
 * Timeouts, and one error without `data` for whatever keeps the server's answer from coming: each runtime has its own
 * words for it, and some wait without an end.
 */
export const networkErrors: TRPCLink<AppRouter> = () => (call) =>
  observable((observer) => {
    const { input } = call.op;
    const { timeoutMs = TIMEOUT_MS, repeatedTimeoutMs = REPEATED_TIMEOUT_MS } = call.op.context as Timeouts;
    const hasWaited = waited.has(input as object);
    // An answer may hold no data. Undefined would be a write under way, or a read that has failed.
    const nothing = call.op.type === 'query' ? null : {};

    const fail = (meta = {}) => observer.error(TRPCClientError.from(new TypeError('Network request failed'), { meta }));
    function giveUp() {
      // A later press that repeats this message (`saidOnce`) has the whole time anew.
      if (hasWaited) waited.delete(input as object);
      else if (callIdOf(input)) waited.add(input as object);
      fail({ isTimeout: true });
    }
    const timer = setTimeout(giveUp, hasWaited ? repeatedTimeoutMs : timeoutMs);
    const request = call.next(call.op).subscribe({
      next: ({ context, result }) => observer.next({ context, result: { type: 'data', data: result.data ?? nothing } }),
      complete: () => observer.complete(),
      error: (error) => (error.data ? observer.error(error) : fail()),
    });
    return () => {
      clearTimeout(timer);
      request.unsubscribe();
    };
  });
