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
    },
    { changes: 'nothing', thing: ({ of }) => of },
  );
  const send = (of: string, value: string, after: number) =>
    queryClient.getMutationCache().build(queryClient, options).execute({ of, value, after });
  await Promise.allSettled([send('a', 'first', 30), send('a', 'second', 0), send('b', 'other', 10)]);
  expect(arrived).toEqual(['other', 'first', 'second']);
});
