import { onlineManager } from '@tanstack/react-query';
import { setAuth } from '../session/session';
import { callIdOf } from './oneCall';
import { queryClient, trpc } from './trpc';
import { asWrite } from './useWrite';

const { queryKey } = trpc.accounts.getAccount.queryOptions();
const lost = () => Promise.reject(new TypeError('Network request failed'));
const refused = () => Promise.reject({ data: { code: 'FORBIDDEN' } });

beforeEach(async () => {
  queryClient.setQueryDefaults(queryKey, { queryFn: async () => 'held' });
  await queryClient.fetchQuery({ queryKey });
});
afterEach(() => queryClient.clear());

test('what was put back after a failure is read once more', async () => {
  const onError = () => void queryClient.setQueryData<unknown>([...queryKey], 'old');
  await queryClient
    .getMutationCache()
    .build(
      queryClient,
      asWrite<string, Error, void, unknown>(
        { mutationFn: refused, onMutate() {}, onError },
        { changes: 'ownAccountChanged' },
      ),
    )
    .execute()
    .catch(() => {});
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(true);
});

test('writes to one thing arrive in turn, and those to others at once', async () => {
  const arrived: string[] = [];
  const options = asWrite<void, Error, { of: string; value: string; after: number }, unknown>(
    {
      async mutationFn({ value, after }) {
        await new Promise((resolve) => setTimeout(resolve, after));
        arrived.push(value);
        if (value === 'first') await refused();
      },
      retry: (failures) => failures < 1,
    },
    { changes: 'nothing', thing: ({ of }) => of },
  );
  const send = (of: string, value: string, after: number) =>
    queryClient.getMutationCache().build(queryClient, options).execute({ of, value, after });
  await Promise.allSettled([send('a', 'first', 30), send('a', 'second', 0), send('b', 'other', 10)]);
  expect(arrived).toEqual(['other', 'first', 'first', 'second']);
});

describe('a call without an answer', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    told = [];
    arrived = [];
  });
  afterEach(() => {
    jest.useRealTimers();
    onlineManager.setOnline(true);
    setAuth(null);
  });

  type Press = { value: string };
  let told: string[];
  let arrived: string[];

  /** Presses a button whose call the `network` carries. What the person is told, and when, goes to `told`. */
  function press(value: string, network: () => Promise<string>) {
    const startedAt = performance.now();
    const tell = (outcome: string) => () =>
      void told.push(`${value} ${outcome} ${Math.round((performance.now() - startedAt) / 1000)}`);
    const options = asWrite<string, Error, Press, unknown>(
      {
        mutationFn(input) {
          arrived.push(`${input.value} ${callIdOf(input)}`);
          return network();
        },
        onSuccess: tell('done'),
        onError: tell('failed'),
      },
      { changes: 'ownAccountChanged', thing: () => 'one' },
    );
    queryClient
      .getMutationCache()
      .build(queryClient, options)
      .execute({ value })
      .catch(() => {});
  }
  const silentFor = (ms: number) => {
    const backAt = Date.now() + ms;
    return () => (Date.now() < backAt ? lost() : Promise.resolve('done'));
  };

  test.each([
    [2000, 'a done 2'],
    [8000, 'a done 8'],
    [9500, 'a done 10'],
    [60_000, 'a failed 10'],
  ])('is sent again until the network is back (%d ms)', async (ms, outcome) => {
    press('a', silentFor(ms));
    await jest.advanceTimersByTimeAsync(30_000);
    expect(told).toEqual([outcome]);
    expect(new Set(arrived).size).toBe(1);
  });

  test('is given up as soon by a phone that has put its clock back meanwhile', async () => {
    press('a', lost);
    await jest.advanceTimersByTimeAsync(3000);
    jest.setSystemTime(Date.now() - 3_600_000);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(told).toEqual(['a failed 10']);
  });

  test('makes nobody wait anew who stood behind it', async () => {
    press('a', lost);
    press('b', lost);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(told).toEqual(['a failed 10', 'b failed 12']);
  });

  test('was never sent by a phone without a network, which hears so at once', async () => {
    onlineManager.setOnline(false);
    press('a', lost);
    await jest.advanceTimersByTimeAsync(100);
    expect(told).toEqual(['a failed 0']);
  });

  test('keeps its turn, and a new press is another call', async () => {
    const network = silentFor(3000);
    press('a', network);
    press('b', network);
    await jest.advanceTimersByTimeAsync(5000);
    expect(told).toEqual(['a done 3', 'b done 3']);
    expect(new Set(arrived).size).toBe(2);
  });

  test('is not sent in the name of who has signed in since, who hears nothing of it', async () => {
    setAuth({ type: 'account', userId: 'ada', token: 'a' });
    press('a', lost);
    press('b', lost);
    await jest.advanceTimersByTimeAsync(500);
    setAuth({ type: 'account', userId: 'ben', token: 'b' });
    await jest.advanceTimersByTimeAsync(30_000);
    expect(arrived).toHaveLength(1);
    expect(told).toEqual([]);
  });
});

test('the last of several quick writes reads what the earlier ones have changed', async () => {
  const send = (changes: 'ownAccountChanged' | 'nothing') =>
    queryClient
      .getMutationCache()
      .build(
        queryClient,
        asWrite<string, Error, void, unknown>({ mutationFn: async () => 'done' }, { changes, thing: () => 'several' }),
      )
      .execute();
  await Promise.all([send('ownAccountChanged'), send('nothing')]);
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(true);
});
