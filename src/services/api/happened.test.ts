/*
 * Runs `happened` on the shared `queryClient`, whose cache is filled by hand and emptied after
 * each test. The cases check which reads are marked stale, how often a shared one is refetched,
 * and which refetches the promise waits for. Keys come from `trpc`, so they match the paths listed
 * in `STALE_AFTER`.
 */
import { InfiniteQueryObserver, QueryObserver } from '@tanstack/react-query';
import { happened } from './happened';
import { queryClient, trpc } from './trpc';

afterEach(() => queryClient.clear());

test('a subject spares only the reads that ask about another one', async () => {
  const reads = [
    trpc.events.getEvent.queryKey({ eventId: 'changed' }),
    trpc.events.getEvent.queryKey({ eventId: 'other' }),
    trpc.events.getEventByUrl.queryKey({ url: 'any', isUsingShortLink: false, buildAttendeeData: true }),
    trpc.accounts.getAccount.queryKey(),
  ];
  for (const key of reads) queryClient.setQueryData<unknown>([...key], {});
  await happened('eventChanged', { eventId: 'changed' });
  // `getEventByUrl` has no `eventId` in its input, so nothing shows that it asks about another
  // event, and it goes stale too. `getAccount` isn't listed under `eventChanged`.
  expect(reads.map((key) => queryClient.getQueryState([...key])?.isInvalidated)).toEqual([true, false, true, false]);
});

test('the changes that one press tells of ask for a read once', async () => {
  const ask = jest.fn(async () => ({}));
  const queryKey = trpc.events.getEventTickets.queryKey({ eventId: 'sold' });
  await queryClient.fetchQuery<unknown>({ queryKey, queryFn: async () => ({}) });
  // The answer fetched above is still fresh, so subscribing asks for nothing: a call to `ask` can
  // only come from `happened`.
  const leave = new QueryObserver<unknown>(queryClient, { queryKey, queryFn: ask }).subscribe(() => {});
  await Promise.all([happened('waitlistChanged'), happened('ordersChanged')]);
  expect(ask).toHaveBeenCalledTimes(1);
  leave();
});

test('a save waits for the record, and not for the pages of a list', async () => {
  let isRead = false;
  const record = { queryKey: trpc.events.getEvent.queryKey({ eventId: 'saved' }), staleTime: Infinity };
  const list = { queryKey: trpc.search.searchForEvents.infiniteQueryKey(), staleTime: Infinity };
  queryClient.setQueryData<unknown>([...record.queryKey], 'old');
  queryClient.setQueryData<unknown>([...list.queryKey], { pages: ['old'], pageParams: [0] });
  const leave = [
    new QueryObserver<unknown>(queryClient, {
      ...record,
      queryFn: async () => {
        await new Promise((resolve) => setTimeout(resolve, 20));
        isRead = true;
        return 'new';
      },
    }),
    new InfiniteQueryObserver<unknown>(queryClient, {
      ...list,
      // Never settles, so the test would time out if `happened` waited for lists.
      queryFn: () => new Promise(() => {}),
      initialPageParam: 0,
      getNextPageParam: () => undefined,
    }),
  ].map((observer) => observer.subscribe(() => {}));
  await happened('eventChanged');
  expect(isRead).toBe(true);
  for (const stop of leave) stop();
});
