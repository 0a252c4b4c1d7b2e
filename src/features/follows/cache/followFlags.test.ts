import { queryClient, trpc } from '@/services/api/trpc';
import { writeGroupFollow } from './followFlags';

afterEach(() => queryClient.clear());

test.each([true, false])('a follow leaves a list as stale as it was: %s', (isStale) => {
  const queryKey = trpc.events.getLikedEvents.queryKey();
  queryClient.setQueryData(queryKey, { events: [] });
  if (isStale) void queryClient.invalidateQueries({ queryKey });
  writeGroupFollow('665f0000000000000000000a', true);
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(isStale);
});
