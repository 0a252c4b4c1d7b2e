import { formatPhoneNumber_Legacy, getCountryCode_Legacy, isValidPhoneNumber_Legacy } from './phone';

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
