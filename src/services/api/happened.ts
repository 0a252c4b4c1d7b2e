import type { Query } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import { STALE_AFTER, type StaleRead } from './staleReads';

export type Happening = keyof typeof STALE_AFTER;
export type Subject = Record<string, string | undefined>;

/** Reads that wait to be made anew. */
const stale = new Set<Query>();

/**
 * Tells the cache what a write has changed; resolves once the reads on screen, other than long lists, have their new
 * answers.
 * With a subject, such as `{ eventId }`, the reads that ask about another one are spared.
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

  // One press often tells of several changes, moment by moment. The first of them asks for all, the others wait too.
  for (const query of reads) stale.add(query);
  await new Promise((resolve) => setTimeout(resolve));
  const unasked = reads.filter((query) => stale.delete(query));
  void queryClient.refetchQueries({ type: 'active', predicate: (query) => unasked.includes(query) });
  await Promise.allSettled(reads.map((query) => query.isActive() && !hasPages(query) && query.promise));
}

/** A list reads all the pages that it has shown, one after the other. Nobody who saves something waits for that. */
const hasPages = ({ queryKey }: Query) => (queryKey[1] as { type?: string } | undefined)?.type === 'infinite';

function asksAboutAnother({ queryKey }: Query, subject: Subject) {
  const { input } = (queryKey[1] ?? {}) as { input?: Record<string, unknown> };
  return Object.entries(subject).some(([field, id]) => id && input?.[field] && input[field] !== id);
}
