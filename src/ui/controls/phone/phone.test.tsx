/*
 * Checks the rules for phone numbers first as plain functions and then through the rendered input.
 * The tables of the first part need no screen. In the second, `Field` holds the value as a form
 * would, and the tests type, paste or pick a flag and read what the field then shows. The region
 * of the phone is mocked before rendering, because the input reads it once, when it mounts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import * as locale from '@/platform/device/locale';
import { SheetHost } from '../../../../test/SheetHost';
import { formatPhoneNumberWithCountryCode, moveToCountry } from './formatPhoneNumberWithCountryCode';
import { searchCountries } from './phoneCountries';
import { VEXOPhoneInput } from './VEXOPhoneInput';

// "1555" begins with the American code and gets no second one. "7" in Kazakhstan does get it, so
// the result is "+77". In "2+1" the 2 was typed in front of the code and moves behind it, giving
// "+12". A country without a calling code gives an empty value.
test.each([
  ['', 'us', ''],
  ['5', 'us', '+15'],
  ['+', 'us', '+'],
  ['1555', 'us', '+1555'],
  ['(212) 555-0123', 'us', '+12125550123'],
  ['+4', 'us', '+4'],
  ['+44 20 7946 0958', 'us', '+442079460958'],
  ['392 345 6789', 'it', '+393923456789'],
  ['7', 'kz', '+77'],
  ['2+1', 'us', '+12'],
  ['2125550123+1', 'us', '+12125550123'],
  ['555', 'xx', ''],
])('"%s" in %s becomes "%s"', (text, country, value) => {
  expect(formatPhoneNumberWithCountryCode(text, country)).toBe(value);
});

// What follows the old code is read as a number of the new country. "+107911123456" leaves
// "07911123456", whose 0 goes once the number is complete, while the short "07911" keeps it. With
// nothing behind the code, or just "+", the new code stands alone.
test.each([
  ['+13472345678', 'it', '+393472345678'],
  ['+107911123456', 'gb', '+447911123456'],
  ['+1 07911', 'gb', '+4407911'],
  ['+1', 'gb', '+44'],
  ['+', 'gb', '+44'],
])('"%s", typed under the American flag, is in %s "%s"', (before, country, after) => {
  expect(moveToCountry(before, 'us', country)).toBe(after);
});

// "se" is tested with `toContain`, since it also finds names in which a word begins with these
// letters.
test('countries are found by name, with or without accents, by code and by region', () => {
  const found = (text: string) => searchCountries(text).map(({ region }) => region);
  expect(found('united k')).toEqual(['gb']);
  expect(found('curacao')).toEqual(['cw']);
  expect(found('+49')).toEqual(['de']);
  expect(found('se')).toContain('se');
});

const onChange = jest.fn();
// The mock is shared by the whole file. Without this, the tests that expect no call would count
// those of earlier ones.
beforeEach(() => onChange.mockClear());
let setValue: (value: string) => void;

/**
 * `setValue` lets a test change the number from outside, as a screen would, without passing
 * through `onChange`. It belongs to the `Field` rendered last.
 */
function Field({ start }: { start: string }) {
  const [value, set] = useState(start);
  setValue = set;
  const change = (next: string) => {
    onChange(next);
    set(next);
  };
  return <VEXOPhoneInput onChange={change} textProps={{ value }} />;
}

const field = () => screen.getByLabelText('Phone number');
const flag = (country: string) => screen.getByRole('button', { name: new RegExp(country) });
/**
 * Goes the way of a user: opens the sheet, narrows the list by name and presses the row that is
 * left.
 */
function pick(country: string) {
  fireEvent.press(screen.getByRole('button', { name: /Country/ }));
  fireEvent.changeText(screen.getByLabelText('Search countries'), country);
  fireEvent.press(screen.getByRole('radio', { name: new RegExp(country) }));
}

// The blanks of the given number stay until the first change, which then rewrites the whole value.
test('a number shows its own flag and is left alone until somebody types', () => {
  render(<Field start="+44 20 7946 0958" />, { wrapper: SheetHost });
  expect(flag('United Kingdom')).toBeVisible();
  expect(onChange).not.toHaveBeenCalled();

  fireEvent.changeText(field(), '+44 20 7946 095');
  expect(field()).toHaveProp('value', '+44207946095');
});

// In the paste, the old value "+49" is cut out of the new text. What remains begins with "+" and
// has digits, so it replaces the number instead of being added to it.
test('a number with a code brings its flag, typed, pasted beside another one or set by the screen', () => {
  render(<Field start="" />, { wrapper: SheetHost });
  fireEvent.changeText(field(), '+49');
  expect(flag('Germany')).toBeVisible();
  fireEvent.changeText(field(), '+49+44 (0)7912 123456');
  expect(field()).toHaveProp('value', '+447912123456');
  expect(flag('United Kingdom')).toBeVisible();
  act(() => setValue('+33612345678'));
  expect(flag('France')).toBeVisible();
});

// The code of the phone's own country survives deletion: in "5<<<" the field goes from "+15" to
// "+1" and stays there. A foreign code can be erased: "+44<<<" ends empty, and the 6 that follows
// becomes "+16".
test.each([
  ['GB', '07911 123456', '+447911123456'],
  ['IT', '3923456789', '+393923456789'],
  ['IT', '06 1234 5678', '+390612345678'],
  ['DE', '04921 12345678', '+49492112345678'],
  ['DE', '+4915123456789', '+4915123456789'],
  ['US', '5', '+15'],
  ['US', '1 212 555 0142', '+12125550142'],
  ['US', '+1 242 359 1234', '+12423591234'],
  ['IT', '0049 151 23456789', '+4915123456789'],
  ['US', '0049 151 23456789', '+4915123456789'],
  ['JP', '0049 151 23456789', '+4915123456789'],
  ['US', '011 44 7911 123456', '+447911123456'],
  ['MX', '1 212 555 0142', '+5212125550142'], // refused, as no Mexican number begins with 1
  ['US', '5<', '+1'],
  ['US', '5<<<646 555 0142', '+16465550142'],
  ['GB', '7<<<7911 123456', '+447911123456'],
  ['US', '5<+45<4 7911 123456', '+447911123456'],
  ['US', '+5<44 7911 123456', '+447911123456'],
  ['US', '+44<<<646 555 0142', '+16465550142'],
  ['IT', '347 234+5678', '+393472345678'],
])('on a phone in %s the keys "%s" make "%s", where "<" deletes', (region, keys, value) => {
  jest.spyOn(locale, 'getRegion').mockReturnValue(region);
  render(<Field start="" />, { wrapper: SheetHost });
  // Each key acts on what the field shows after the one before, so the value is read afresh every
  // time.
  for (const key of keys) {
    const { value: before } = field().props;
    fireEvent.changeText(field(), key === '<' ? before.slice(0, -1) : before + key);
  }
  expect(field()).toHaveProp('value', value);
});

// These are changes in one step, as by paste or autofill. Clearing "+1" at once empties the field,
// though deleting its last digit would not. The lone "+" is tried on "+49" because on "+1" it
// would look just like such a deletion and be undone.
test.each([
  ['+1', '(212) 555-0142', '+12125550142'],
  ['+1', '+1+44 7911 123456', '+447911123456'],
  ['+1', '+44 7911 123456+1', '+447911123456'],
  ['+12125550142', '+12125550142+44 7911 123456', '+447911123456'],
  ['+12125550142', '++12125550142', '+12125550142'],
  ['+12125550142', '+', '+'],
  ['+12125550142', '', ''],
  ['+1', '', ''],
  ['+49', '+', '+'],
  ['+52', '044 55 1234 5678', '+525512345678'],
])('"%s" that becomes "%s" by one change is now "%s"', (before, text, after) => {
  // Chooses the phone's country so that "+49" and "+52" are its own code standing alone.
  jest.spyOn(locale, 'getRegion').mockReturnValue({ '+49': 'DE', '+52': 'MX' }[before] ?? 'US');
  render(<Field start={before} />, { wrapper: SheetHost });
  fireEvent.changeText(field(), text);
  expect(field()).toHaveProp('value', after);
});

// A typed foreign code changes the flag that is shown, but not the country used for numbers
// without a code. That stays Italy until a flag is picked, and the pick outlasts the emptying of
// the field.
test('a number without a code is one of the phone’s country, or of the flag that was picked', () => {
  jest.spyOn(locale, 'getRegion').mockReturnValue('IT');
  render(<Field start="" />, { wrapper: SheetHost });
  fireEvent.changeText(field(), '+44 7911 123456');
  fireEvent.changeText(field(), '347 234 5678');
  expect(field()).toHaveProp('value', '+393472345678');
  pick('United Kingdom');
  fireEvent.changeText(field(), '');
  fireEvent.changeText(field(), '07911 123456');
  expect(field()).toHaveProp('value', '+447911123456');
});

// "+1" is cut off and "+33" put in front of the same ten digits, even though they were typed as an
// American number.
test('a picked flag changes the code alone, and the flag that is there already changes nothing', () => {
  render(<Field start="+1 212 555 0123" />, { wrapper: SheetHost });
  pick('United States');
  expect(onChange).not.toHaveBeenCalled();
  pick('France');
  expect(field()).toHaveProp('value', '+332125550123');
});
