import { eventCategorySchema } from './eventCategories';
import { UpdatePendingEventSchema } from './pendingEvents';
import { MultisessionChildEventBulkUpdateableFields, mseBulkUpdateFriendlyFieldNames } from './seriesUpdate';
import { trackingPixelsSchema } from './trackingPixels';
import { UpdateEventSchema } from './updateEvent';

const _id = '6764823a2c5db7d012f832b5';
const performer = { name: 'DJ Ada', link: 'ada.example/live', avi: 'https://ada.example/face.jpg' };

test.each([
  ['nothing else', {}, {}],
  ['blanks around texts', { name: ' Neon ', fbPixelId: ' 123 ' }, { name: 'Neon', fbPixelId: '123' }],
  ['emptied fields', { youtubeLink: '', gtmContainerId: ' ' }, { youtubeLink: null, gtmContainerId: null }],
  ['fields that an edit does not have', { passwordProtected: true }, {}],
  ['an older font', { eventTitleFont: 'Inter' }, { eventTitleFont: 'Inter' }],
  ['a link without scheme', { lineup: [performer] }, { lineup: [{ ...performer, link: 'https://ada.example/live' }] }],
])('an edit with %s', (_, edit, parsed) => {
  expect(UpdateEventSchema.parse({ _id, ...edit })).toEqual({ _id, ...parsed });
});

test.each([
  [{ _id: 'neon-harbour' }, 'Not a valid ObjectId'],
  [
    { youtubeLink: 'https://www.youtube.com/shorts/abcdefghijk' },
    'Invalid YouTube URL. Note: YouTube Shorts are not supported.',
  ],
  [{ fbPixelId: '12-3' }, 'Facebook Pixel ID should be numbers only, no special characters or dashes'],
  [{ ga4MeasurementId: 'UA-1' }, 'Must follow the format: G-XXXXXXXXXX'],
  [{ googleAdsConversionLabels: [{ action: 'purchase', label: ' ' }] }, 'Conversion label must be alphanumeric'],
  [{ lineup: [{ ...performer, link: '' }] }, 'Not a valid web address'],
  [{ lineup: [{ ...performer, description: 'x'.repeat(351) }] }, expect.any(String)],
  [{ eventTitleFont: 'Comic Sans' }, expect.any(String)],
  [{ applyTo: 'all' }, expect.any(String)],
])('refuses %j', (edit, message) => {
  expect(UpdateEventSchema.safeParse({ _id, ...edit }).error?.issues[0].message).toEqual(message);
});

test('each field either goes to the later dates of a series, under a name that people read, or stays with its date', () => {
  const shared = [...MultisessionChildEventBulkUpdateableFields];
  expect(Object.keys(UpdateEventSchema.shape).filter((field) => !shared.includes(field))).toEqual([
    '_id',
    'passwordEnabled', // shared as `passwordProtected`
    'status',
    'flyerImageId',
    'setFlyerToCover',
    'smallFlyer',
    'activityEnabled',
    'performanceCategory',
    'parentCategory',
    'subCategory',
    'descriptionJson',
    'lineup',
    ...Object.keys(trackingPixelsSchema.shape),
  ]);
  expect(shared.filter((field) => !mseBulkUpdateFriendlyFieldNames[field])).toEqual([]);
});

test('an event that is being created also has an organization', () => {
  expect(UpdatePendingEventSchema.parse({ _id, groupId: _id, name: 'Neon' })).toEqual({
    _id,
    groupId: _id,
    name: 'Neon',
  });
});

test('a sub-category belongs to its parent category', () => {
  const isAccepted = (subCategory: string) =>
    eventCategorySchema.safeParse({ parentCategory: 'Comedy', subCategory }).success;
  expect(['Standup', 'Party'].map(isAccepted)).toEqual([true, false]);
});
