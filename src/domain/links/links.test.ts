import { getStableIDFromRequest } from '../featureFlags';
import { buildCloudflareImageUrl } from '../media/images';
import { getBaseUrl, getClientBaseUrl, setWebOrigins } from '../origins';
import { buildCalendarTemplateUrl } from './calendars';
import { buildAppleMapsUrl, buildGoogleMapsUrl } from './maps';
import { isSharecutRefPath, parseReferredBy } from './referrals';
import { isTrackingLinkValueFromVexoMarketplace, VEXO_PLAYLIST_TRACKING_LINK_PREFIX } from './trackingLinks';
import { isValidUrl, prependHttpsProtocolIfMissing, readWebAddress } from './webAddresses';
import { buildYoutubeVideoUrl, cleanYoutubeVideoUrl, parseYoutubeVideoId } from './youtube';

test.each([
  ['vexo.example/e/neon?t=1', true],
  ['https://vexo.example', true],
  ['vexo.example:80', false],
  ['-vexo.example', false],
  ['127.0.0.1', false],
  ['vexo.example.', false],
  ['HTTPS://vexo.example', false],
  [`${'a.'.repeat(126)}com`, false],
])('%s is a web address: %s', (text, isValid) => {
  expect(isValidUrl(text)).toBe(isValid);
});

test.each([
  [' Harbournights.com ', 'https://Harbournights.com'],
  ['HTTP://www.vexo.example/a#b', 'http://www.vexo.example/a#b'],
  ['vexo.example?to=https://a.example', 'https://vexo.example?to=https://a.example'],
  ['gleis-neun.münchen', 'https://gleis-neun.münchen'],
  ['instagram.com/@ada', 'https://instagram.com/@ada'],
  ['@harbournights', undefined],
  ['name@host.example', undefined],
  ['mailto:name@host.example', undefined],
  ['harbournights', undefined],
  ['harbour nights.com', undefined],
  ['spotify://track/1', undefined],
  ['', undefined],
])('the web address "%s" is stored as %s', (typed, stored) => expect(readWebAddress(typed)).toBe(stored));

test('a scheme is added only where none is', () => {
  const links = ['vexo.example', ' HTTPS://vexo.example ', 'vexo.example?to=https://a.example'];
  expect(links.map((link) => prependHttpsProtocolIfMissing(link))).toEqual([
    'https://vexo.example',
    'HTTPS://vexo.example',
    'vexo.example?to=https://a.example',
  ]);
  expect(prependHttpsProtocolIfMissing('Vexo.example', { protocol: 'http://', toLowerCase: true })).toBe(
    'http://vexo.example',
  );
});

test.each([
  ['www.youtube.com/watch?v=dQw4w9WgXcQ&t=42', 'https://www.youtube.com/watch?v=dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://youtu.be/dQw4w9WgXcQ?t=42', 'https://youtu.be/dQw4w9WgXcQ?t=42', 'dQw4w9WgXcQ'],
  ['https://www.youtube.com/WATCH?V=dQw4w9WgXcQ', 'https://www.youtube.com/WATCH?V=dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['https://youtube.com/embed/watch?v=a-b_c-d_e-f', 'https://youtube.com/embed/watch?v=a-b_c-d_e-f', 'a-b_c-d_e-f'],
  [' https://m.youtube.com/watch?v=dQw4w9WgXcQ ', 'https://youtube.com/watch?v=dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  ['http://youtu.be/dQw4w9WgXcQ', 'https://youtu.be/dQw4w9WgXcQ', 'dQw4w9WgXcQ'],
  [
    'm.youtube.com/watch?feature=share&app=desktop&v=dQw4w9WgXcQ&si=1',
    'https://youtube.com/watch?feature=share&app=desktop&v=dQw4w9WgXcQ',
    'dQw4w9WgXcQ',
  ],
])('the video at %s', (link, cleaned, id) => {
  expect([cleanYoutubeVideoUrl(link), parseYoutubeVideoId(link)]).toEqual([cleaned, id]);
});

test('other links are no videos', () => {
  const links = ['https://youtube.com/shorts/dQw4w9WgXcQ', 'https://m.youtube.com/@harbour', 'dQw4w9WgXcQ'];
  for (const link of links) expect(() => cleanYoutubeVideoUrl(link)).toThrow('Shorts are not supported');
  expect(() => buildYoutubeVideoUrl('short')).toThrow('Invalid YouTube URL');
});

test('who invited', () => {
  const invitation = { invitedFrom: 'referral', inviteUrl: 'abc_123' };
  expect(['ref=abc_123', 'ref= abc_123 ', 'ref=abc_123=x'].map(parseReferredBy)).toEqual([
    invitation,
    invitation,
    invitation,
  ]);
  const others = ['', 'ref', 'ref=', 't=abc', 'ref=a b', 'ref=a.b', `ref=${'a'.repeat(101)}`];
  expect(others.map(parseReferredBy).filter(Boolean)).toEqual([]);
  expect(['sc-summer', 'summer', undefined].map(isSharecutRefPath)).toEqual([true, false, false]);
});

test('the app’s own tracking links', () => {
  const values = [`${VEXO_PLAYLIST_TRACKING_LINK_PREFIX}summer`, 'instagram', undefined];
  expect(values.map(isTrackingLinkValueFromVexoMarketplace)).toEqual([true, false, false]);
});

test('map searches', () => {
  const point = { latitude: 40.7, longitude: -74 };
  expect(buildGoogleMapsUrl({ action: 'search', query: point }).href).toBe(
    'https://www.google.com/maps/search/?api=1&query=40.7%2C-74',
  );
  const { searchParams } = buildAppleMapsUrl({ near: point, displayAddress: '1 Pier & Co', query: '1 Pier & Co' });
  expect(Object.fromEntries(searchParams)).toEqual({ q: '1 Pier & Co', address: '1 Pier & Co', near: '40.7,-74' });
});

test('resized pictures come from the production origin', () => {
  const source = 'https://pictures.example/neon harbour.jpg?v=2';
  const resized = buildCloudflareImageUrl(source, { quality: 85, width: undefined, fit: 'scale-down' });
  expect(resized).toBe(
    'http://127.0.0.1:4000/cdn-cgi/image/quality=85,fit=scale-down/https://pictures.example/neon%20harbour.jpg?v=2',
  );
  expect(buildCloudflareImageUrl(resized, { width: 10 })).toBe(resized);
});

test('the origin of each environment', () => {
  expect([getBaseUrl(), getBaseUrl(3000, 'development'), getBaseUrl(undefined, 'development')]).toEqual([
    'http://127.0.0.1:4000',
    'http://localhost:3000',
    'http://localhost:4000',
  ]);
  setWebOrigins({ production: '', api: 'https://api.example' });
  expect(getBaseUrl(3000, 'development')).toBe('https://api.example');
  setWebOrigins({ staging: 'http://192.168.1.20:4000/' });
  expect(getClientBaseUrl('staging')).toBe('http://192.168.1.20:4000');
});

test('a request’s stable id: the cookie before the header', () => {
  const header = { 'x-vexo-stable-id': 'device' };
  const requests = [
    { ...header, cookie: 'a=b; stableID=browser' },
    { ...header, cookie: 'stableID=' },
    { 'x-vexo-stable-id': ['a', 'b'] },
    undefined,
  ];
  expect(requests.map(getStableIDFromRequest)).toEqual(['browser', 'device', undefined, undefined]);
});

test('a calendar gets the hours of the event’s own zone, and the title whole', () => {
  const link = new URL(
    buildCalendarTemplateUrl({
      title: 'Salt & Smoke #2',
      startDate: '2030-07-04T01:00:00.000Z',
      endDate: '2030-07-04T06:30:00.000Z',
      timeZone: 'America/New_York',
      location: '1 Main St, Brooklyn',
    }),
  );
  expect([...link.searchParams]).toEqual([
    ['action', 'TEMPLATE'],
    ['text', 'Salt & Smoke #2'],
    ['dates', '20300703T210000/20300704T023000'],
    ['ctz', 'America/New_York'],
    ['location', '1 Main St, Brooklyn'],
  ]);
});
