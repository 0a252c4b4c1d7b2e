import type { AccountAuth } from '@/services/session/authStorage';

const ada: AccountAuth = { type: 'account', userId: 'ada', token: 'a.1' };

type Phone = {
  plain: typeof import('@react-native-async-storage/async-storage').default;
  sealed: typeof import('@/platform/storage/sealedStore').sealedStore;
  session: typeof import('@/services/session/session');
  stored: typeof import('@/services/session/authStorage');
};

/** The app after a restart, on a phone that has kept these entries in plain storage. */
async function start(kept: readonly [string, string | null][] = []): Promise<Phone> {
  jest.resetModules();
  const phone = {
    plain: require('@react-native-async-storage/async-storage').default,
    sealed: require('@/platform/storage/sealedStore').sealedStore,
    session: require('@/services/session/session'),
    stored: require('@/services/session/authStorage'),
  };
  await phone.plain.clear();
  for (const [key, text] of kept) await phone.plain.setItem(key, text);
  await phone.session.loadSession();
  return phone;
}

const keptBy = async ({ plain }: Phone) => plain.multiGet(await plain.getAllKeys());

test('who deletes the app is signed out, although an iPhone keeps the keychain', async () => {
  const first = await start();
  await first.stored.storeAuth(ada);
  const next = await start(await keptBy(first));
  expect(next.session.getSession().auth).toEqual(ada);

  const installedAgain = await start();
  expect(installedAgain.session.getSession()).toMatchObject({ auth: null, isLoading: false });
  expect(await installedAgain.stored.getAuthFromStore()).toBeNull();
});

test('an update signs out nobody: older apps have kept something else', async () => {
  await (await start()).stored.storeAuth(ada);
  expect((await start([['has_used_app_before', 'yup!']])).session.getSession().auth).toEqual(ada);
});

test('sealed text comes back whole, also from a cipher that leaves zeros behind it', async () => {
  const { sealed } = await start();
  const text = JSON.stringify({ name: 'Zoë', codes: [0, 10] });
  await sealed.set('orders', text);
  expect(await sealed.get('orders')).toBe(text);

  const crypto = require('expo-crypto');
  const { aesDecryptAsync } = crypto;
  const withZeros = async (...sealedData: unknown[]) =>
    Uint8Array.of(...(await aesDecryptAsync(...sealedData)), ...new Array(16).fill(0));
  jest.spyOn(crypto, 'aesDecryptAsync').mockImplementation(withZeros);
  expect(await sealed.get('orders')).toBe(text);
});
