// Cache invalidation: a write names what has happened, and `staleReads.ts` lists the reads that this makes stale.
import type { Query } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import { STALE_AFTER, type StaleRead } from './staleReads';

export type Happening = keyof typeof STALE_AFTER;
export type Subject = Record<string, string | undefined>;

/** Reads that wait for their refetch. */
const stale = new Set<Query>();

/**
 * Invalidates the reads, and refetches those on the screen. Resolves once these have their new answers; it doesn't wait
 * for long lists. With a subject, such as `{ eventId }`, the reads that ask about another one are spared.
 */
export async function happened(happening: Happening, subject: Subject = {}) {
  const reads: Query[] = [];
  for (const read of STALE_AFTER[happening] as StaleRead[]) {
    const isForLater = 'whenNextOpened' in read;
    const queryKey = (isForLater ? read.whenNextOpened : read).pathKey();
    for (const query of queryClient.getQueryCache().findAll({ queryKey })) {
      if (asksAboutAnother(query, subject)) continue;
      query.invalidate();
      if (!isForLater) reads.push(query);
    }
  }

  // One press often reports several changes at once: a read that they share is refetched once, and all wait for it.
  for (const query of reads) stale.add(query);
  await new Promise((resolve) => setTimeout(resolve));
  const unasked = reads.filter((query) => stale.delete(query));
  void queryClient.refetchQueries({ type: 'active', predicate: (query) => unasked.includes(query) });
  await Promise.allSettled(reads.map((query) => query.isActive() && !hasPages(query) && query.promise));
}

/** A list refetches all the pages that it has shown, one after the other. Nobody who saves something waits for that. */
const hasPages = ({ queryKey }: Query) => (queryKey[1] as { type?: string } | undefined)?.type === 'infinite';

function asksAboutAnother({ queryKey }: Query, subject: Subject) {
  const { input } = (queryKey[1] ?? {}) as { input?: Record<string, unknown> };
  return Object.entries(subject).some(([field, id]) => id && input?.[field] && input[field] !== id);
}
