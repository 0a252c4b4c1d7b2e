import { QueryObserver } from '@tanstack/react-query';
import * as Application from 'expo-application';
import { CALL_ID_HEADER_KEY } from '@/domain/headers';
import { settings } from '@/platform/device/settings';
import type { SessionAuth } from '../session/authStorage';
import { storeAuth } from '../session/authStorage';
import { getSession, setAuth, updateSession } from '../session/session';
import { DOOR_CALL } from './doorCalls';
import { getErrorCode } from './errors';
import { trackPath } from './requestHeaders';
import { saidOnce } from './saidOnce';
import { queryClient, trpc, trpcClient } from './trpc';
import { asWrite } from './useWrite';

jest.mock('@/platform/device/settings', () => ({
  settings: { apiUrl: 'http://localhost:4000', productionOrigin: 'https://vexo.example' },
}));

const ada: SessionAuth = { type: 'account', userId: 'ada', token: 'a.1' };
const ben: SessionAuth = { type: 'account', userId: 'ben', token: 'b.1' };

const answer = (data: unknown, headers = {}) =>
  Response.json({ result: { data } }, { headers: { [CALL_ID_HEADER_KEY]: 'known', ...headers } });
const refusal = (code: string, status: number) =>
  Response.json({ error: { code: -32000, message: 'No.', data: { code } } }, { status });

const fetch = jest.fn<Promise<Response>, [string, RequestInit]>();
const sentHeaders = () => fetch.mock.lastCall?.[1].headers as Record<string, string>;

beforeEach(() => {
  fetch.mockReset();
  fetch.mockImplementation(async () => answer({}));
  globalThis.fetch = fetch as typeof globalThis.fetch;
});
afterEach(() => {
  jest.restoreAllMocks();
  setAuth(null);
  updateSession({ iterableSession: undefined, devApiUrl: undefined });
  queryClient.clear();
});

const ask = () => trpcClient.accounts.getAccount.query();

test('the first request waits for the stored session', async () => {
  await storeAuth(ada);
  await ask();
  expect(sentHeaders()['X-JWT-Token']).toBe('a.1');
});

test('each request says who asks, from where and with which app', async () => {
  jest.replaceProperty(Application, 'nativeBuildVersion', '1.2.345');
  trackPath(['(index)', 'e', '[url]']);
  updateSession({ iterableSession: { campaignId: 7 } });
  await ask();
  const [address, { method }] = fetch.mock.calls[0];
  expect([method, address]).toEqual(['POST', `${settings.apiUrl}/api/web/v2/trpc/accounts.getAccount`]);
  expect(sentHeaders()).toMatchObject({
    'X-VEXO-Native-Application-Build': '345',
    'X-VEXO-Native-Iterable-Campaign': '7',
    'x-tracking-context': '{"page":{"path":"/(index)/e/[url]"}}',
    'x-vexo-native-platform-os': 'ios',
    'x-vexo-stable-id': expect.stringMatching(/^[\da-f-]{36}$/),
  });
  for (const name of ['X-JWT-Token', 'X-VEXO-Native-Iterable-Template', 'X-Rudderstack-Session-Id']) {
    expect(sentHeaders()).not.toHaveProperty(name);
  }
});

test('a renewed token goes along with the next request', async () => {
  setAuth(ada);
  fetch.mockImplementationOnce(async () => answer({}, { 'X-Renewed-JWT-Token': 'a.2' }));
  await ask();
  await ask();
  expect(sentHeaders()['X-JWT-Token']).toBe('a.2');
  expect(getSession().auth).toEqual({ ...ada, token: 'a.2' });
});

test('a token that comes with the answer to its own registration sets off no other', async () => {
  setAuth(ada);
  fetch.mockImplementation(async () => answer(null, { 'X-Renewed-JWT-Token': 'a.2' }));
  await trpcClient.notifications.updatePushNotificationToken.mutate({ token: 'phone' } as never);
  expect(getSession().auth).toEqual(ada);
});

test('an answer without data is an answer', async () => {
  fetch.mockImplementation(async () => answer(undefined));
  expect(await ask()).toBeNull();
  expect(await trpcClient.social.account.followAccount.mutate({ accountId: 'ben' } as never)).toEqual({});
});

test('a refusal that comes after somebody else has signed in is not theirs', async () => {
  setAuth(ada);
  fetch.mockImplementationOnce(async () => {
    setAuth(ben);
    return refusal('UNAUTHORIZED', 401);
  });
  const error = await ask().catch((error) => error);
  expect(error.message).toBe('Network request failed');
  expect(getErrorCode(error)).toBeUndefined();
});

test.each([
  ['asked', 'http://localhost:4000', 'http://localhost:9'],
  ['ignored, with its tokens kept from it, in a production build', 'https://vexo.example', 'https://vexo.example'],
])('an address from the debug screen is %s', async (_, apiUrl, expected) => {
  jest.replaceProperty(settings, 'apiUrl', apiUrl);
  updateSession({ devApiUrl: 'http://localhost:9/' });
  await ask();
  expect(fetch.mock.calls[0][0].startsWith(`${expected}/api/`)).toBe(true);
});

describe('a query', () => {
  const query = () => queryClient.fetchQuery({ ...trpc.accounts.getAccount.queryOptions(), retryDelay: 0 });

  test.each(['NOT_FOUND', 'FORBIDDEN', 'UNAUTHORIZED', 'BAD_REQUEST'])('takes %s for an answer', async (code) => {
    fetch.mockImplementation(async () => refusal(code, 400));
    await expect(query()).rejects.toMatchObject({ message: 'No.', data: { code } });
    expect(fetch).toHaveBeenCalledTimes(1);
  });

  test.each<[string, () => Promise<Response>]>([
    ['without a network', () => Promise.reject(new TypeError('Failed to fetch'))],
    ['when something else than the server answers', async () => new Response('<html>', { status: 502 })],
  ])('tries again %s, then fails in the same words', async (_, fail) => {
    fetch.mockImplementation(fail);
    await expect(query()).rejects.toMatchObject({ message: 'Network request failed' });
    expect(fetch).toHaveBeenCalledTimes(3);
  });

  test('that got lost is made again once another one has its answer', async () => {
    jest.useFakeTimers();
    const observer = new QueryObserver(queryClient, { ...trpc.accounts.getAccount.queryOptions(), retryDelay: 0 });
    const stop = observer.subscribe(() => {});
    fetch.mockRejectedValueOnce(new TypeError()).mockRejectedValueOnce(new TypeError());
    fetch.mockRejectedValueOnce(new TypeError());
    await jest.advanceTimersByTimeAsync(11_000);
    expect(observer.getCurrentResult().isError).toBe(true);

    await queryClient.fetchQuery(trpc.accounts.getAllGroups.queryOptions());
    await jest.advanceTimersByTimeAsync(100);
    expect(observer.getCurrentResult().isSuccess).toBe(true);
    stop();
    jest.useRealTimers();
  });

  test('ends after 20 seconds without an answer', async () => {
    jest.useFakeTimers();
    fetch.mockImplementation(() => new Promise(() => {}));
    const failure = query().catch((error) => error);
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await failure).toMatchObject({ message: 'Network request failed' });
    expect(fetch).toHaveBeenCalledTimes(1);
    expect(fetch.mock.calls[0][1].signal?.aborted).toBe(true);
    jest.useRealTimers();
  });
});

describe('a message from the door', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const receipt = {
    eventId: 'e',
    orderTotal: 1,
    currencySymbol: '$',
    email: 'a@b.example',
    receiptStyle: 'error' as const,
  };
  const options = asWrite(saidOnce(trpc.tapToPay.sendEmailReceipt.mutationOptions(DOOR_CALL)), {
    changes: 'nothing',
  });

  /** What the seller hears, and after how many seconds. */
  async function send() {
    const startedAt = Date.now();
    const tell = (outcome: string) => () => `${outcome} after ${Math.round((Date.now() - startedAt) / 1000)}`;
    const outcome = queryClient.getMutationCache().build(queryClient, options).execute(receipt);
    const told = outcome.then(tell('sent'), tell('failed'));
    await jest.advanceTimersByTimeAsync(40_000);
    return told;
  }
  const slowLine = () => new Promise<Response>((resolve) => setTimeout(() => resolve(answer({})), 8000));

  test('is confirmed on a line where each answer takes eight seconds, also after a cut', async () => {
    fetch.mockImplementation(slowLine);
    expect(await send()).toBe('sent after 8');
    fetch.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    expect(await send()).toBe('sent after 9');
  });

  test('is confirmed by the try after one that hung, whatever came before', async () => {
    fetch.mockImplementation(async () => answer({}));
    fetch.mockRejectedValueOnce(new TypeError('Failed to fetch')).mockReturnValueOnce(new Promise(() => {}));
    expect(await send()).toBe('sent after 11');
  });

  test('that has waited in vain is sent once more for a short time, and has its whole time at the next press', async () => {
    fetch.mockImplementation(() => new Promise(() => {}));
    expect(await send()).toBe('failed after 14');
    fetch.mockImplementation(slowLine);
    expect(await send()).toBe('sent after 8');
  });

  test('is sent again only to a server that knows it by its id', async () => {
    const loseNext = () => fetch.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    fetch.mockImplementation(async () => Response.json({ result: { data: {} } }));
    await ask();
    loseNext();
    expect(await send()).toBe('failed after 0');

    fetch.mockImplementation(async () => answer({}));
    await ask();
    loseNext();
    expect(await send()).toBe('sent after 1');
    fetch.mockResolvedValueOnce(new Response('<html>', { status: 502 })); // a proxy's, which knows no ids
    expect(await send()).toBe('sent after 1');
  });
});
