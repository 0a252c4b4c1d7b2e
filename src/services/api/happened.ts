import type { Query } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import { STALE_AFTER, type StaleRead } from './staleReads';

export type Happening = keyof typeof STALE_AFTER;
export type Subject = Record<string, string | undefined>;

/**
 * Tells the cache what a write has changed; resolves once the reads on screen have their new answers.
 * With a subject, such as `{ eventId }`, the reads that ask about another one are spared.
 */
export async function happened(happening: Happening, subject: Subject = {}) {
  const predicate = (query: Query) => !asksAboutAnother(query, subject);
  await Promise.all(
    STALE_AFTER[happening].map((read: StaleRead) => {
      if ('whenNextOpened' in read)
        return queryClient.invalidateQueries({
          queryKey: read.whenNextOpened.pathKey(),
          predicate,
          refetchType: 'none',
        });
      return queryClient.invalidateQueries({ queryKey: read.pathKey(), predicate });
    }),
  );
}

function asksAboutAnother({ queryKey }: Query, subject: Subject) {
  const { input } = (queryKey[1] ?? {}) as { input?: Record<string, unknown> };
  return Object.entries(subject).some(([field, id]) => id && input?.[field] && input[field] !== id);
}
