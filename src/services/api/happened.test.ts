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
