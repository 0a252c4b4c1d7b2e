import {
  type InfiniteData,
  InfiniteQueryObserver,
  notifyManager,
  type QueryKey,
  QueryObserver,
} from '@tanstack/react-query';
import { forgetAnswers } from './forgetAnswers';
import { queryClient } from './queryClient';
import { asWrite } from './useWrite';
import { shownIn, showWish } from './wishes';

type Series = { name: string; live: string[] };

const queryKey: QueryKey = ['series'];
const lost = new TypeError('Network request failed');
const refused = { data: { code: 'FORBIDDEN' } };

const moment = () => new Promise((resolve) => setTimeout(resolve));

/** A call that the scene answers when it likes. */
function call<Answer>() {
  let settle: (outcome: Answer | Promise<Answer>) => void = () => {};
  const promise = new Promise<Answer>((resolve) => {
    settle = resolve;
  });
  const answers = (answer: Answer | Promise<Answer>) => {
    settle(answer);
    return moment();
  };
  return { promise, answers, fails: (error: unknown = refused) => answers(Promise.reject(error)) };
}

function read() {
  const { promise, ...ends } = call<Series>();
  queryClient.fetchQuery({ queryKey, queryFn: () => promise, staleTime: 0 }).catch(() => {});
  return ends;
}

const withDate = (date: string) => (held: Series) => ({ ...held, live: [...new Set([...held.live, date])] });

/** Presses "Go Live" for one date. */
async function publish(date: string, shows = () => [shownIn(queryKey, withDate(date))]) {
  const { promise, ...ends } = call<string>();
  const options = asWrite<string, Error, void, unknown>(
    { mutationFn: () => promise },
    { changes: 'nothing', isRepeatable: false, shows },
  );
  queryClient
    .getMutationCache()
    .build(queryClient, options)
    .execute()
    .catch(() => {});
  await moment();
  return ends;
}

afterEach(() => forgetAnswers(queryClient));

test.each<[string, () => Promise<unknown>, Series]>([
  [
    'pressed twice, and failing twice',
    async () => {
      const [first, second] = [await publish('friday'), await publish('friday')];
      await first.fails();
      await second.fails();
    },
    { name: 'Old', live: [] },
  ],
  [
    'the first of two fails',
    async () => {
      const first = await publish('friday');
      await publish('saturday');
      await first.fails();
    },
    { name: 'Old', live: ['saturday'] },
  ],
  [
    'it fails after a colleague has changed the name',
    async () => {
      const write = await publish('friday');
      await read().answers({ name: 'New', live: [] });
      await write.fails();
    },
    { name: 'New', live: [] },
  ],
  [
    'a read from before it lands after it',
    async () => {
      const early = read();
      await (await publish('friday')).answers('done');
      await early.answers({ name: 'New', live: [] });
    },
    { name: 'New', live: ['friday'] },
  ],
  [
    'its answer is lost, but a read has told that it was done',
    async () => {
      const write = await publish('friday');
      await read().answers({ name: 'Old', live: ['friday'] });
      await write.fails(lost);
    },
    { name: 'Old', live: ['friday'] },
  ],
  [
    'it is done, and a colleague takes it back',
    async () => {
      await (await publish('friday')).answers('done');
      await read().answers({ name: 'Old', live: [] });
    },
    { name: 'Old', live: [] },
  ],
  [
    'the first load is still under way',
    async () => {
      forgetAnswers(queryClient);
      const load = read();
      await publish('friday');
      await load.answers({ name: 'Old', live: [] });
    },
    { name: 'Old', live: ['friday'] },
  ],
  [
    'somebody else signs in before its end',
    async () => {
      const write = await publish('friday');
      forgetAnswers(queryClient);
      await read().answers({ name: 'Other', live: [] });
      await write.answers('done');
    },
    { name: 'Other', live: [] },
  ],
])('what a write shows: %s', async (_scene, play, shown) => {
  await read().answers({ name: 'Old', live: [] });
  await play();
  expect(queryClient.getQueryData(queryKey)).toEqual(shown);
});

test.each(['before', 'after'])('a further page that comes %s a write has failed keeps nothing of it', async (when) => {
  const pages = [call<Series>(), call<Series>()];
  const list = new InfiniteQueryObserver<Series, Error, InfiniteData<Series>, QueryKey, number>(queryClient, {
    queryKey,
    queryFn: ({ pageParam }) => pages[pageParam].promise,
    initialPageParam: 0,
    getNextPageParam: (_last, all) => all.length,
  });
  const stopWatching = list.subscribe(() => {});
  await pages[0].answers({ name: 'First', live: [] });
  const write = await publish('friday', () => [
    shownIn<QueryKey, InfiniteData<Series>>(queryKey, (held) => ({
      ...held,
      pages: held.pages.map(withDate('friday')),
    })),
  ]);
  void list.fetchNextPage();
  if (when === 'after') await write.fails();
  await pages[1].answers({ name: 'Second', live: [] });
  if (when === 'before') await write.fails();
  expect(list.getCurrentResult().data?.pages).toEqual([
    { name: 'First', live: [] },
    { name: 'Second', live: [] },
  ]);
  stopWatching();
});

test('screens hear of a press before the next frame, which may be drawn before any timer ends', async () => {
  queryClient.setQueryData(queryKey, { name: 'Old', live: [] });
  await moment();
  const hear = jest.fn();
  const stop = new QueryObserver(queryClient, { queryKey, enabled: false }).subscribe(notifyManager.batchCalls(hear));
  showWish([shownIn(queryKey, withDate('friday'))]);
  await Promise.resolve();
  expect(hear).toHaveBeenCalledTimes(1);
  stop();
});

test('an answer that came before this module first ran stays under the wishes', () => {
  jest.isolateModules(() => {
    const { queryClient: client }: typeof import('./queryClient') = require('./queryClient');
    client.setQueryData(queryKey, { name: 'Old', live: [] });
    const { showWish }: typeof import('./wishes') = require('./wishes');
    const end = showWish([shownIn(queryKey, withDate('friday'))]);
    expect(client.getQueryData(queryKey)).toEqual({ name: 'Old', live: ['friday'] });
    end();
    expect(client.getQueryData(queryKey)).toEqual({ name: 'Old', live: [] });
    client.clear();
  });
});
