import type { TicketRelease } from '@/domain';
import { type WaitingEntry, WaitlistReconciliationService } from './WaitlistReconciliationService';

const key = { eventUniqueId: 'event', ticketTypeUniqueId: 'type' };
/**
 * One second apart is enough to give the records an order.
 */
const at = (second: number) => new Date(second * 1000).toISOString();

type Queue = {
  /** One letter for each release: "r" was returned, "m" was added. */
  releases: string;
  /**
   * Quantities in the order of joining. With [4, 1, 2], A wants four tickets, B one and C two.
   */
  requests: number[];
  /** The requests of people who join while the offers are being made. */
  lateRequests?: number[];
  isClosed?: boolean;
  hasEnded?: boolean;
  isLocked?: boolean;
  isBroken?: boolean;
};

/** The result of a run, and what it has done. */
async function run({ releases, requests, lateRequests = [], isClosed = false, hasEnded, isLocked, isBroken }: Queue) {
  const done: string[] = [];
  const names = (chosen: TicketRelease[]) => chosen.map(({ uniqueId }) => uniqueId).join(' ');
  // Late entries follow the others, so they get the next letters and later timestamps. There are
  // letters for four entries in all.
  const entries = [...requests, ...lateRequests].map(
    (quantityRequested, index): WaitingEntry => ({ uniqueId: 'ABCD'[index], quantityRequested, createdAt: at(index) }),
  );
  const service = new WaitlistReconciliationService(
    {
      computeIsWaitlistClosed: async () => isClosed,
      // An end that equals the present moment already counts as past in the service, so adding 0
      // is enough.
      getWaitlistEndOfferDateTime: async () => new Date(Date.now() + (hasEnded ? 0 : 3_600_000)),
      // The number is the place among all releases: "rm" gives r1 and m2, not m1.
      getFifoTicketReleases: async () =>
        [...releases].map((letter, index) => ({
          ...key,
          uniqueId: letter + (index + 1),
          status: 'available',
          fulfillment: { fulfillmentSource: letter === 'r' ? 'return' : 'more-tickets' },
          createdAt: at(index),
        })),
      getFifoTicketReleasesAfterDate: async () => [],
      // The first query hides the late entries. They turn up only in the query by date below.
      getFifoWaitlistEntries: async () => entries.slice(0, requests.length),
      getFifoWaitlistEntriesAfterDate: async (_, date) => entries.filter(({ createdAt }) => new Date(createdAt) > date),
    },
    {
      clearWaitlist: async () => void done.push('cleared'),
      async offerTicketsToWaitlistEntry(_, { uniqueId }, offered) {
        // Thrown in the middle of a run, while the lock is held.
        if (isBroken) throw new Error('The store is gone');
        done.push(`${uniqueId}: ${names(offered)}`);
      },
      releaseTicketsPublicly: async (_, sold) => void done.push(`on sale: ${names(sold)}`),
    },
    {
      requestLockWithTTL: async () => (isLocked ? undefined : 'lock'),
      releaseLock: async () => void done.push('unlocked'),
    },
  );
  // The run is awaited before the list is spread, so the list is complete by then.
  return [await service.reconcileWaitlist(key), ...done];
}

// In the case of who joins meanwhile, A takes two of three tickets, B wants two and is passed
// over, and the second round finds C, who wants just the one that is left.
test.each<[string, Queue, string[]]>([
  ['a large request blocks nobody', { releases: 'rrr', requests: [4, 1, 2] }, ['B: r1', 'C: r2 r3']],
  ['the oldest entry comes first', { releases: 'rrr', requests: [3, 1, 2] }, ['A: r1 r2 r3']],
  ['an added ticket that is left goes on sale', { releases: 'mmm', requests: [2, 2] }, ['A: m1 m2', 'on sale: m3']],
  ['a returned one never does', { releases: 'rrr', requests: [2, 2] }, ['A: r1 r2']],
  ['who joins meanwhile is served', { releases: 'mmm', requests: [2, 2], lateRequests: [1] }, ['A: m1 m2', 'C: m3']],
  ['nobody waits', { releases: 'rm', requests: [] }, ['on sale: m2']],
  ['nothing is free', { releases: '', requests: [1] }, []],
  ['the offers end just now', { releases: 'rm', requests: [1], hasEnded: true }, ['on sale: m2']],
  ['the waitlist is closed', { releases: 'rm', requests: [1], isClosed: true }, ['cleared']],
])('%s', async (_, queue, actions) => {
  expect(await run(queue)).toEqual(['reconciled', ...actions, 'unlocked']);
});

test('a run without the lock does nothing, and one that fails frees it', async () => {
  expect(await run({ releases: 'm', requests: [1], isLocked: true })).toEqual(['no-lock']);
  expect(await run({ releases: 'm', requests: [1], isBroken: true })).toEqual(['error', 'unlocked']);
});
