import { formatPhoneNumber_Legacy, getCountryCode_Legacy, getPhoneRegion, isValidPhoneNumber_Legacy } from './phone';

test.each([
  ['+12125550123', undefined, true],
  ['+442079460958', 'US', true],
  ['2125550123', 'us', true],
  ['2125550123', undefined, false],
  ['+1123', undefined, false],
  ['hello', undefined, false],
])('%s in %s is valid: %s', (text, region, isValid) => {
  expect(isValidPhoneNumber_Legacy(text, region)).toBe(isValid);
});

test('a number is written in the asked form, and no number stays as it is', () => {
  expect(formatPhoneNumber_Legacy('+12125550123')).toBe('+1 212 555 0123');
  expect(formatPhoneNumber_Legacy('+12125550123', 'national')).toBe('(212) 555-0123');
  expect(formatPhoneNumber_Legacy('+1 212 555 0123', 'e164')).toBe('+12125550123');
  expect(formatPhoneNumber_Legacy('no number')).toBe('no number');
});

test('a region has its calling code, whatever the case', () => {
  expect(getCountryCode_Legacy('GB')).toBe('+44');
  expect(getCountryCode_Legacy('us')).toBe('+1');
  expect(getCountryCode_Legacy('xx')).toBeUndefined();
});

test.each([
  ['+442079460958', 'us', 'gb'],
  ['+44 20', 'us', 'gb'],
  ['+44 20', 'je', 'je'],
  ['+14165550123', 'us', 'ca'],
  ['+1', 'gb', 'us'],
  ['+1', 'ca', 'ca'],
  ['+80012345678', 'us', undefined],
  ['2079460958', 'us', undefined],
  ['', 'us', undefined],
])('%s, with %s likely, belongs to %s', (text, likely, region) => {
  expect(getPhoneRegion(text, likely)).toBe(region);
});
