/*
 * Tests the session through restarts: each one loads the session module afresh, with empty memory,
 * while the stored entries stay in a map outside it. Signing in and renewing a token write to the
 * store without being awaited, so a test lets them settle before it restarts.
 */
import type { AccountAuth, PinAuth } from './authStorage';

/**
 * The name must begin with "mock": Jest lifts the jest.mock call to the top and lets its factory
 * refer to outer variables with that prefix.
 */
const mockEntries = new Map<string, string>();
jest.mock('@/platform/storage/secureStore', () => ({
  secureStore: {
    get: async (key: string) => mockEntries.get(key) ?? null,
    set: async (key: string, text: string) => void mockEntries.set(key, text),
    remove: async (key: string) => void mockEntries.delete(key),
  },
}));

/** The app after a restart: nothing is left but what it stored. */
function restart(): typeof import('./session') {
  jest.resetModules();
  return require('./session');
}

/**
 * The timer fires after the promise steps already queued, so the writes to the map are done by
 * then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

const ada: AccountAuth = { type: 'account', userId: 'ada', token: 'a.1' };
const ben: AccountAuth = { type: 'account', userId: 'ben', token: 'b.1' };
const door: PinAuth = { type: 'pin', pinId: 'p', pin: 'DOOR01', groupId: 'g', eventId: 'e', token: 'd.1' };

beforeEach(() => mockEntries.clear());

test('a session survives a restart', async () => {
  restart().setAuth(door);
  await settle();
  const { getSession, loadSession } = restart();
  expect(getSession()).toMatchObject({ auth: null, isLoading: true });
  await loadSession();
  expect(getSession()).toMatchObject({ auth: door, isLoading: false });
});

test('who signs in before the stored session is read stays signed in', async () => {
  restart().setAuth(ada);
  await settle();
  const { getSession, loadSession, setAuth } = restart();
  const loading = loadSession();
  // Comes while the read is under way: it raises `generation` to 1, so the stored ada is dropped
  // on arrival and only isLoading changes.
  setAuth(ben);
  await loading;
  expect(getSession()).toMatchObject({ auth: ben, isLoading: false });
});

test('a damaged entry is no session, and its text stays out of the log', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  // Value and expiry are both well formed here; the damage is in the text that the value holds.
  mockEntries.set('auth', JSON.stringify({ value: 'eyJhbGciOi', expiry: 9e15 }));
  const { getSession, loadSession } = restart();
  await loadSession();
  expect(getSession()).toMatchObject({ auth: null, isLoading: false });
  expect(error).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(error.mock.calls)).not.toContain('eyJ');
});

describe('a renewed token', () => {
  test('changes nothing but the token, and is stored', async () => {
    const { getSession, renewToken, setAuth } = restart();
    setAuth(door);
    renewToken(getSession(), 'd.2');
    expect(getSession().auth).toEqual({ ...door, token: 'd.2' });
    await settle();
    const next = restart();
    await next.loadSession();
    expect(next.getSession().auth?.token).toBe('d.2');
  });

  test('of an old tab leaves whoever has signed in in another one', async () => {
    // This tab keeps its own module with ada in memory, while the restart below acts as a second
    // tab on the same entries.
    const tab = restart();
    tab.setAuth(ada);
    await settle();
    restart().setAuth(ben);
    await settle();
    tab.renewToken(tab.getSession(), 'a.2');
    await settle();
    const next = restart();
    await next.loadSession();
    expect(next.getSession().auth).toEqual(ben);
  });

  test.each<[string, (session: typeof import('./session')) => void, string | undefined]>([
    ['of somebody who has left', ({ setAuth }) => setAuth(ben), 'b.1'],
    ['of an earlier sign-in of the same person', ({ setAuth }) => setAuth({ ...ada, token: 'a.3' }), 'a.3'],
    ['that comes during the logout', ({ updateSession }) => updateSession({ isEnding: true }), 'a.1'],
    ['that comes after the logout', ({ setAuth }) => setAuth(null), undefined],
  ])('is ignored when it is one %s', (_, change, token) => {
    const session = restart();
    session.setAuth(ada);
    // A snapshot from before the change, with generation 1. A new sign-in or setAuth(null) raises
    // the count to 2; during the logout it stays 1, and isEnding alone stops the token.
    const sender = session.getSession();
    change(session);
    session.renewToken(sender, 'a.2');
    expect(session.getSession().auth?.token).toBe(token);
  });
});
