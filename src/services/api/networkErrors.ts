import { TRPCClientError, type TRPCLink } from '@trpc/client';
import { observable } from '@trpc/server/observable';
import type { AppRouter } from '../../../server/router';

const TIMEOUT_MS = 20_000;

/**
 * Whatever keeps the server's answer from coming becomes one and the same error, which has no `data`: each runtime has
 * its own words for it, and some wait without an end.
 */
export const networkErrors: TRPCLink<AppRouter> = () => (call) =>
  observable((observer) => {
    const fail = (meta = {}) => observer.error(TRPCClientError.from(new TypeError('Network request failed'), { meta }));
    const { timeoutMs = TIMEOUT_MS } = call.op.context as { timeoutMs?: number };
    const timer = setTimeout(() => fail({ isTimeout: true }), timeoutMs);
    const request = call.next(call.op).subscribe({
      next: (answer) => observer.next(answer),
      complete: () => observer.complete(),
      error: (error) => (error.data ? observer.error(error) : fail()),
    });
    return () => {
      clearTimeout(timer);
      request.unsubscribe();
    };
  });
