/** @jest-environment node */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { fillUpload } from '../pictures/uploads';

let app: App;
const sample = sampleRecords(() => app.world);
const as = (who?: string) => callAs(app, who).accounts;
const accountOf = async (who: string) => (await as(who).getAccount.query()).account;

beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
});

test('only what is sent changes, and is stored clean', async () => {
  const before = await accountOf('ada');
  await as('ada').updateOwnAccount.mutate({
    firstName: ' Adaeze ',
    username: 'Ada_O',
    instagram: '@Ada.O',
    linkedIn: '',
    dateOfBirth: '1900-01-01T00:00:00Z',
  });
  expect(await accountOf('ada')).toEqual({
    ...before,
    firstName: 'Adaeze',
    username: 'ada_o',
    dateOfBirth: '1900-01-01T00:00:00.000Z',
    profile: { ...before.profile, instagram: 'ada.o', linkedIn: '' },
  });
});

test.each([
  [{ firstName: '  ' }, 'BAD_REQUEST'],
  [{ username: 'anna.b' }, 'BAD_REQUEST'],
  [{ username: 'BEN' }, 'CONFLICT'],
  [{ bio: 'x'.repeat(161) }, 'BAD_REQUEST'],
  [{ avi: 'https://elsewhere.example/me.jpg' }, 'BAD_REQUEST'],
  [{ dateOfBirth: '1990-05-05T04:00:00Z' }, 'BAD_REQUEST'],
  [{ dateOfBirth: '1899-12-31T00:00:00Z' }, 'BAD_REQUEST'],
  [{ dateOfBirth: '2999-01-01T00:00:00Z' }, 'BAD_REQUEST'],
])('%j is refused, and takes the rest of the patch with it', async (patch, code) => {
  const before = await accountOf('ada');
  expect(await refusalOf(as('ada').updateOwnAccount.mutate({ firstName: 'Other', ...patch }))).toBe(code);
  expect(await accountOf('ada')).toEqual(before);
});

test('a picture must be an own upload that has arrived', async () => {
  const { id, url } = await callAs(app, 'ben').images.getImageUploadIntent.mutate({ imageType: 'account-avi' });
  const save = (who: string) => refusalOf(as(who).updateOwnAccount.mutate({ avi: url }));
  expect(await save('ben')).toBe('BAD_REQUEST');

  const upload = { accountId: sample.account('ben')._id, expiresAt: 0, maxBytes: 1 };
  fillUpload(app.world, id, upload, { body: new Uint8Array(1), format: 'png', blurHash: '' });
  expect(await save('ada')).toBe('BAD_REQUEST');
  expect(await save('ben')).toBeUndefined();
});

test.each([
  ['ADA', true],
  ['Ben', false],
  ['nobody-yet', true],
])('for Ada the username %s is available: %s', async (username, isAvailable) => {
  expect(await as('ada').checkAvailableUsername.query({ username })).toEqual({ isAvailable });
});

test('one privacy switch leaves the others, and unknown categories are refused', async () => {
  const change = as('ada').updateAccountSettings.mutate;
  await change({ profilePermissions: { showGoingToEvents: false } });
  await change({ profilePermissions: { isPublicProfile: false }, selectedTopCategories: ['electronic'] });
  expect(await refusalOf(change({ smsOptIn: true, selectedTopCategories: ['karaoke'] }))).toBe('BAD_REQUEST');
  expect(await accountOf('ada')).toMatchObject({
    selectedTopCategories: ['electronic'],
    profilePermissions: { isPublicProfile: false, showGoingToEvents: false, showPhotosOfMe: true },
  });
});
