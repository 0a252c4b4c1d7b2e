/** @jest-environment node */
import { type App, createApp } from '../../app';
import { callAs, refusalOf } from '../../test/callAs';
import { sampleRecords } from '../../test/sampleRecords';
import { minutesFromNow } from '../instants';
import { fillUpload } from '../pictures/uploads';

let app: App;
let groupId: string;
const sample = sampleRecords(() => app.world);
const as = (who = 'olivia') => callAs(app, who).groups;
const save = (updates: object, who?: string) => as(who).updateGroupSettings.mutate({ groupId, updates });
const stored = async () => (await as().getGroup.query({ groupId })).group;

beforeEach(() => {
  app = createApp({ secret: 'test', isDevelopment: true });
  groupId = sample.group('harbour-nights')._id;
});

test.each(['walt', 'jules', 'ben', 'DOOR01'])('%s may neither change nor check anything', async (who) => {
  const calls = [
    save({ bio: 'Taken over' }, who),
    as(who).checkGroupUrlIsUnique.query({ groupId, url: 'free' }),
    as(who).updateGroupCustomLinks.mutate({ groupId, update: { action: 'delete', index: 0 } }),
  ];
  expect(await Promise.all(calls.map(refusalOf))).toEqual(['FORBIDDEN', 'FORBIDDEN', 'FORBIDDEN']);
});

test('only what is sent changes, and is stored clean', async () => {
  const before = await stored();
  await save({ instagram: '@Harbour.NYC', website: '', contactPhone: '+', bio: '' });
  expect(await stored()).toEqual({
    ...before,
    bio: '',
    contactPhone: '',
    socials: { ...before.socials, instagram: 'Harbour.NYC', website: '' },
  });
});

test.each([
  [{ name: '  ' }, 'BAD_REQUEST'],
  [{ url: 'Harbour Nights' }, 'BAD_REQUEST'],
  [{ url: 'small-hours' }, 'CONFLICT'],
  [{ contactEmail: 'hello@' }, 'BAD_REQUEST'],
  [{ contactPhone: '+1212' }, 'BAD_REQUEST'],
  [{ twitter: 'x'.repeat(16) }, 'BAD_REQUEST'],
  [{ website: '@example' }, 'BAD_REQUEST'],
  [{ header: 'https://elsewhere.example/a.jpg' }, 'BAD_REQUEST'],
  [{ verified: true }, 'BAD_REQUEST'],
])('%j is refused, changes nothing and does not use up the new name', async (updates, code) => {
  const before = await stored();
  expect(await refusalOf(save({ name: 'Other', ...updates }))).toBe(code);
  expect(await stored()).toEqual(before);
  await save({ name: 'Another' });
});

test('the own address counts as free', async () => {
  const isUnique = async (url: string) => (await as().checkGroupUrlIsUnique.query({ groupId, url })).isUnique;
  expect(await Promise.all(['harbour-nights', 'small-hours', 'new'].map(isUnique))).toEqual([true, false, true]);
});

test('a new name once in 14 days, the former one at any time', async () => {
  await save({ name: 'Harbour Nights', url: 'harbour' });
  await save({ name: 'Dock Days' });
  await save({ name: 'Dock Days', url: 'dock-days' });
  await expect(save({ name: 'Third' })).rejects.toThrow('once every 14 days');
  await save({ name: 'Harbour Nights' });
  expect(await refusalOf(save({ name: 'Third' }))).toBe('BAD_REQUEST');

  const renaming = app.world.renamings.get(groupId);
  expect(Date.parse(renaming?.newNameFrom ?? '') - Date.now()).toBeCloseTo(14 * 24 * 3_600_000, -6);
  Object.assign(renaming ?? {}, { newNameFrom: minutesFromNow(-1) });
  await save({ name: 'Third' });
  expect((await stored()).name).toBe('Third');
});

test('a picture must be an own upload', async () => {
  async function uploadAs(who: string) {
    const { id, url } = await callAs(app, who).images.getImageUploadIntent.mutate({ imageType: 'group-avi' });
    const upload = app.world.uploads.get(id);
    if (upload) fillUpload(app.world, id, upload, { body: Buffer.from(''), format: 'jpeg', blurHash: '' });
    return url;
  }
  expect(await refusalOf(save({ aviLocation: await uploadAs('ben') }))).toBe('BAD_REQUEST');
  const aviLocation = await uploadAs('olivia');
  await save({ aviLocation });
  expect(await stored()).toMatchObject({ aviLocation });
});

test('the switch takes the number of attendees off the profile', async () => {
  const attendees = async () => (await as('ben').getGroupProfile.query({ groupId })).totalAttendees;
  expect(await attendees()).toBeGreaterThan(0);
  await save({ displayAttendeeCount: false });
  expect(await attendees()).toBe(0);
});

test('a link that has moved is neither deleted nor overwritten in place of another', async () => {
  type Update = Parameters<ReturnType<typeof as>['updateGroupCustomLinks']['mutate']>[0]['update'];
  const change = (update: Update) => as().updateGroupCustomLinks.mutate({ groupId, update });
  const [ferry, lost] = (await stored()).links;
  const menu = { title: 'Menu', url: 'https://example.com/menu' };

  await change({ action: 'delete', index: 0, was: ferry });
  expect(await refusalOf(change({ action: 'delete', index: 0, was: ferry }))).toBe('CONFLICT');
  expect(await refusalOf(change({ action: 'update', index: 0, was: ferry, ...menu }))).toBe('CONFLICT');
  expect(await refusalOf(change({ action: 'delete', index: 1 }))).toBe('CONFLICT');
  expect(await refusalOf(change({ action: 'create', title: 'x', url: 'https://hello world' }))).toBe('BAD_REQUEST');

  await change({ action: 'create', ...ferry });
  const edit = { action: 'update', index: 0, was: lost, ...menu } as const;
  await change(edit);
  await change(edit); // its answer was lost
  expect((await stored()).links).toEqual([menu, ferry]);
});
