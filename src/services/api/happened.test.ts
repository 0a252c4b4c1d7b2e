import { QueryObserver } from '@tanstack/react-query';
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
  expect(reads.map((key) => queryClient.getQueryState([...key])?.isInvalidated)).toEqual([true, false, true, false]);
});

test('the changes that one press tells of ask for a read once', async () => {
  const ask = jest.fn(async () => ({}));
  const queryKey = trpc.events.getEventTickets.queryKey({ eventId: 'sold' });
  await queryClient.fetchQuery<unknown>({ queryKey, queryFn: async () => ({}) });
  const leave = new QueryObserver<unknown>(queryClient, { queryKey, queryFn: ask }).subscribe(() => {});
  await Promise.all([happened('waitlistChanged'), happened('ordersChanged')]);
  expect(ask).toHaveBeenCalledTimes(1);
  leave();
});
