import { queryClient, trpc } from '@/services/api/trpc';
import { remember } from '@/services/api/wishes';
import { accountFollow, groupFollow } from './followFlags';

const id = '665f0000000000000000000a';

afterEach(() => queryClient.clear());

test.each([true, false])('a follow leaves a list as stale as it was: %s', (isStale) => {
  const queryKey = trpc.events.getLikedEvents.queryKey();
  queryClient.setQueryData(queryKey, { events: [] });
  if (isStale) void queryClient.invalidateQueries({ queryKey });
  remember(groupFollow(id, true));
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(isStale);
});

test('a follow changes its own card, and the others stay the same objects', () => {
  const queryKey: readonly unknown[] = trpc.events.getRecommendedExploreEvents.infiniteQueryKey();
  const cards = [{ groupId: id, followsGroup: false }, { groupId: 'another' }];
  queryClient.setQueryData(queryKey, { pages: [{ events: cards }, { events: [cards[1]] }], pageParams: [] });
  const held = () => queryClient.getQueryData<{ pages: { events: object[] }[] }>(queryKey);
  const before = held();
  remember(groupFollow(id, true));
  const after = held();
  expect(after?.pages[0].events[0]).toEqual({ groupId: id, followsGroup: true });
  expect(after?.pages[0].events[1]).toBe(cards[1]);
  expect(after?.pages[1]).toBe(before?.pages[1]);
  remember(groupFollow(id, true));
  expect(held()).toBe(after);
});

test('a follower counts once, also when the profile already knows of them', () => {
  const queryKey: readonly unknown[] = trpc.accounts.getAccountPublicProfile.queryKey({ username: 'vera' });
  const profileWith = (isViewerFollowing: boolean, followersCount: number) => ({
    accountPublicProfile: { accountId: id, isViewerFollowing, followersCount },
  });
  queryClient.setQueryData(queryKey, profileWith(false, 7));
  for (const [isFollowing, count] of [
    [true, 8],
    [true, 8],
    [false, 7],
  ] as const) {
    remember([accountFollow([id], isFollowing)]);
    expect(queryClient.getQueryData(queryKey)).toEqual(profileWith(isFollowing, count));
  }
});
