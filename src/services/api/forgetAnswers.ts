import type { QueryClient } from '@tanstack/react-query';
import { forgetWishes } from './wishes';

/** Empties the cache. Open screens would keep the last answer of a query that is merely removed, so each is reset. */
export function forgetAnswers(client: QueryClient) {
  const queries = client.getQueryCache().getAll();
  const waiting = queries.filter(({ state }) => state.status === 'pending').flatMap(({ observers }) => observers);
  for (const query of queries) query.reset();
  client.clear();
  forgetWishes();
  // A screen that had no answer yet sees no change, and would wait for ever for the call that was just cancelled.
  // It asks again, once those that need a session have turned their calls off.
  setTimeout(() => {
    for (const observer of waiting) if (observer.hasListeners()) observer.setOptions(observer.options);
  });
}
