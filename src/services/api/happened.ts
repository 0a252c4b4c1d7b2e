import type { Query } from '@tanstack/react-query';
import { queryClient } from './queryClient';
import { STALE_AFTER, type StaleRead } from './staleReads';

export type Happening = keyof typeof STALE_AFTER;
export type Subject = Record<string, string | undefined>;

/** Reads on screen that are about to be made anew. */
const stale = new Set<Query>();
let reading: Promise<void> | undefined;

/** One press often tells of several changes, moment by moment. Together they ask for each read once. */
function readAnew() {
  reading ??= new Promise((next) => setTimeout(next)).then(() => {
    reading = undefined;
    const reads = new Set(stale);
    stale.clear();
    return queryClient.refetchQueries({ type: 'active', predicate: (query) => reads.has(query) });
  });
  return reading;
}

/**
 * Tells the cache what a write has changed; resolves once the reads on screen have their new answers.
 * With a subject, such as `{ eventId }`, the reads that ask about another one are spared.
 */
export async function happened(happening: Happening, subject: Subject = {}) {
  for (const read of STALE_AFTER[happening] as StaleRead[]) {
    const isForLater = 'whenNextOpened' in read;
    const queryKey = (isForLater ? read.whenNextOpened : read).pathKey();
    for (const query of queryClient.getQueryCache().findAll({ queryKey })) {
      if (asksAboutAnother(query, subject)) continue;
      query.invalidate();
      if (!isForLater) stale.add(query);
    }
  }
  await readAnew();
}

function asksAboutAnother({ queryKey }: Query, subject: Subject) {
  const { input } = (queryKey[1] ?? {}) as { input?: Record<string, unknown> };
  return Object.entries(subject).some(([field, id]) => id && input?.[field] && input[field] !== id);
}
