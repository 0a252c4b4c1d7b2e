import {
  formatPhoneNumber_Legacy,
  getCountryCode_Legacy,
  getPhoneRegion,
  isValidPhoneNumber_Legacy,
  phoneNumberSchema,
  readPhoneNumber,
  showPhoneNumber,
} from './phone';

test.each([
  ['07911 123456', 'gb', '+447911123456'],
  ['(212) 555-0142', 'US', '+12125550142'],
  ['1 212 555 0142', 'us', '+12125550142'],
  ['392 345 6789', 'it', '+393923456789'],
  ['06 1234 5678', 'it', '+390612345678'],
  ['8 (912) 345-67-89', 'ru', '+79123456789'],
  ['359-1234', 'bs', '+12423591234'],
  ['+44 (0)7911 123456', 'de', '+447911123456'],
  ['\u202a＋44 7911 123456\u202c', 'it', '+447911123456'],
  ['0049 151 23456789', 'it', '+4915123456789'],
  ['4915123456789', 'de', '+4915123456789'],
  ['04921 12345678', 'de', '+49492112345678'],
  ['+49 4921 12345678', 'de', '+49492112345678'],
  ['٠٥٠ ١٢٣ ٤٥٦٧', 'ae', '+971501234567'],
  ['+52 1 55 1234 5678', 'us', '+525512345678'],
  ['00 52 1 55 1234 5678', 'mx', '+525512345678'],
  ['044 55 1234 5678', 'mx', '+525512345678'],
  ['044 55 1234 5678', 'us', undefined],
  ['1 55 1234 5678', 'mx', undefined],
  ['1 212 555 0142', 'mx', undefined],
  ['07911 123456', 'us', undefined],
  ['07911 123456', undefined, undefined],
  ['ask Sam', 'us', undefined],
])('"%s" on a phone in %s is %s', (text, region, phone) => {
  expect(readPhoneNumber(text, region)).toBe(phone);
});

test('a form and the server take a number with its code, and keep it in one form', () => {
  expect(phoneNumberSchema.parse('+4407911123456')).toBe('+447911123456');
  expect(phoneNumberSchema.safeParse('07911 123456').error?.issues[0].message).toBe(
    'Please enter a valid mobile phone number.',
  );
});

test.each([
  ['US', '(212) 555-0142'],
  ['DE', '+1 212 555 0142'],
  [undefined, '+1 212 555 0142'],
])('a number from New York reads in %s as %s', (region, shown) => {
  expect(showPhoneNumber('+12125550142', region)).toBe(shown);
});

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
  ['+14165550123', 'gb', 'ca'],
  ['+14165550123', 'us', 'us'],
  ['+1', 'gb', 'us'],
  ['+1', 'ca', 'ca'],
  ['+80012345678', 'us', undefined],
  ['2079460958', 'us', undefined],
  ['', 'us', undefined],
])('%s, with %s likely, belongs to %s', (text, likely, region) => {
  expect(getPhoneRegion(text, likely)).toBe(region);
});
