import { setAuth } from '../session/session';
import { callIdOf } from './oneCall';
import { queryClient, trpc } from './trpc';
import { asWrite } from './useWrite';

const { queryKey } = trpc.accounts.getAccount.queryOptions();
const lost = () => Promise.reject(new TypeError('Network request failed'));
const refused = () => Promise.reject({ data: { code: 'FORBIDDEN' } });

let onServer: string;

/** A screen that shows what the server holds. */
beforeEach(async () => {
  onServer = 'old';
  queryClient.setQueryDefaults(queryKey, { queryFn: async () => onServer });
  await queryClient.fetchQuery({ queryKey });
});
afterEach(() => queryClient.clear());

const write = (call: () => Promise<string>, options: { onError?: () => void; onMutate?: () => void } = {}) =>
  queryClient
    .getMutationCache()
    .build(
      queryClient,
      asWrite<string, Error, void, unknown>(
        { mutationFn: call, ...options },
        { changes: 'ownAccountChanged', wasDone: async () => (onServer === 'saved' ? 'done' : undefined) },
      ),
    )
    .execute();

test.each([
  ['the answer got lost after the wish was fulfilled', 'saved', lost, 'done'],
  ['the call never arrived', 'old', lost, 'failed'],
  ['the server has refused, whatever it holds', 'saved', refused, 'failed'],
])('%s', async (_case, held, answer, outcome) => {
  const call = () => {
    onServer = held;
    return answer();
  };
  await expect(write(call).catch(() => 'failed')).resolves.toBe(outcome);
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(true);
});

test('what was put back after a failure is read once more', async () => {
  const call = () => {
    onServer = 'else';
    return lost();
  };
  const onError = () => void queryClient.setQueryData<unknown>([...queryKey], 'old');
  await write(call, { onMutate() {}, onError }).catch(() => {});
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

describe('a call that is repeated', () => {
  afterEach(() => {
    jest.useRealTimers();
    setAuth(null);
  });

  type Press = { value: string };
  /** The server's side of each call, in the order of their arrival. */
  function server(...answers: (() => Promise<string>)[]) {
    const arrived: string[] = [];
    const send = (value: string) =>
      queryClient
        .getMutationCache()
        .build(
          queryClient,
          asWrite<string, Error, Press, unknown>(
            {
              mutationFn(input) {
                arrived.push(`${input.value} ${callIdOf(input)}`);
                return answers.shift()?.() ?? Promise.resolve('done');
              },
            },
            { changes: 'ownAccountChanged', thing: () => 'one' },
          ),
        )
        .execute({ value })
        .catch(() => 'failed');
    return { arrived, send };
  }

  test('is the same to the server, and a new press is another', async () => {
    const { arrived, send } = server(lost);
    await expect(send('a')).resolves.toBe('done');
    await send('a');
    expect(arrived).toHaveLength(3);
    expect(arrived[1]).toBe(arrived[0]);
    expect(arrived[2]).not.toBe(arrived[0]);
  });

  test('is not sent in the name of who has signed in since', async () => {
    setAuth({ type: 'account', userId: 'ada', token: 'a' });
    const { arrived, send } = server(() => {
      setAuth({ type: 'account', userId: 'ben', token: 'b' });
      return lost();
    });
    const waiting = [send('a'), send('b')];
    await expect(Promise.all(waiting)).resolves.toEqual(['failed', 'failed']);
    expect(arrived).toHaveLength(1);
  });

  test('keeps its turn when nobody waits for it any more', async () => {
    jest.useFakeTimers();
    let arrive = () => {};
    const late = () =>
      new Promise<string>((resolve) => {
        arrive = () => resolve('done');
      });
    const { arrived, send } = server(lost, late);
    const first = send('a');
    await jest.advanceTimersByTimeAsync(10_000);
    await expect(first).resolves.toBe('failed');
    const second = send('b');
    await jest.advanceTimersByTimeAsync(1000);
    expect(arrived).toHaveLength(2);

    arrive();
    await expect(second).resolves.toBe('done');
    expect(arrived).toHaveLength(3);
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
