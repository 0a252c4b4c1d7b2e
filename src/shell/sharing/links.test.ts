import { Linking } from 'react-native';
import { buildAccountProfileUrl, buildEventUrl, buildSignupUrl, getUrlDomain, parseDomain, slugToTitle } from './links';
import { openInstagram, openOutsideLink, openSms } from './openLinks';

jest.mock('@/platform/other-apps/composer', () => jest.requireActual('../../platform/other-apps/composer.ts'));

const origin = 'http://localhost:4000';

test('public links carry only the codes that are given', () => {
  const event = { eventUrl: 'neon harbour', trackingLink: 'a&b', affiliateLink: 'ada' };
  expect(buildEventUrl(event).href).toBe(`${origin}/e/neon%20harbour?t=a%26b&a=ada`);
  expect(buildEventUrl({ ...event, trackingLink: '' }).href).toBe(`${origin}/e/neon%20harbour?a=ada`);
  expect(buildSignupUrl()).toBe(`${origin}/signup`);
  expect(buildAccountProfileUrl('ada', '1')).toBe(`${origin}/p/ada?guestlistEventId=1`);
});

test('an address is shown by its host', () => {
  expect(parseDomain('see https://www.example.com:80/a')).toBe('example.com:80');
  expect(parseDomain('example.com')).toBeUndefined();
  const disguised = [
    'HTTPS://evil.example/?https://known.example',
    'https://evil.example?@known.example',
    'https://known.example@evil.example',
    'https://evil.example\\@known.example',
  ];
  expect(new Set(disguised.map(parseDomain))).toEqual(new Set(['evil.example']));
  const texts = [' HTTPS://ada@www.Example.com/a ', 'example.com:80', 'example.com?a=1', ' / '];
  expect(texts.map(getUrlDomain)).toEqual(['Example.com', 'example.com', 'example.com', '/']);
});

test('slugs become titles', () => {
  expect(['rock-and-roll', 'r%26b-nights', '100%'].map(slugToTitle)).toEqual(['rock & roll', 'r&b nights', '100%']);
});

test('links are opened safely', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await openSms('+1212', 'Ada & Ben');
  await openInstagram(' @@ada ');
  await openOutsideLink('javascript:alert(1)');
  await openOutsideLink('mailto:ada@example.com');
  expect(openURL.mock.calls.flat()).toEqual([
    'sms:+1212?body=Ada%20%26%20Ben',
    'https://www.instagram.com/%40ada',
    'mailto:ada@example.com',
  ]);

  openURL.mockRejectedValue(new Error('no app for it'));
  await expect(openSms('+1212', '')).resolves.toBeUndefined();
  await expect(openInstagram('ada')).rejects.toThrow('no app for it');
});
