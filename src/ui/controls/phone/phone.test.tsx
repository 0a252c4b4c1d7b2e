import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { phoneNumberSchema } from '@/domain/phone';
import * as locale from '@/platform/device/locale';
import { SheetHost } from '../../../../test/SheetHost';
import { formatPhoneNumberWithCountryCode, moveToCountry } from './formatPhoneNumberWithCountryCode';
import { searchCountries } from './phoneCountries';
import { VEXOPhoneInput } from './VEXOPhoneInput';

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

test.each([
  ['07911 123456', 'gb', '+447911123456'],
  ['3923456789', 'it', '+393923456789'],
  ['+4915123456789', 'de', '+4915123456789'],
  ['+12125550142', 'us', '+12125550142'],
  ['0049 151 23456789', 'it', '+4915123456789'],
  ['011 44 7911 123456', 'us', '+447911123456'],
])('"%s", typed key by key in %s, becomes "%s"', (text, country, value) => {
  const type = (before: string, key: string) => formatPhoneNumberWithCountryCode(before + key, country);
  expect(Array.from(text).reduce(type, '')).toBe(value);
});

test.each([
  ['+13472345678', 'it', '+393472345678'],
  ['+107911123456', 'gb', '+447911123456'],
  ['+1 07911', 'gb', '+4407911'],
  ['+1', 'gb', '+44'],
  ['+', 'gb', '+44'],
])('"%s", typed under the American flag, is in %s "%s"', (before, country, after) => {
  expect(moveToCountry(before, 'us', country)).toBe(after);
});

test('countries are found by name, with or without accents, by code and by region', () => {
  const found = (text: string) => searchCountries(text).map(({ region }) => region);
  expect(found('united k')).toEqual(['gb']);
  expect(found('curacao')).toEqual(['cw']);
  expect(found('+49')).toEqual(['de']);
  expect(found('se')).toContain('se');
});

const onChange = jest.fn();
beforeEach(() => onChange.mockClear());
let setValue: (value: string) => void;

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
function pick(country: string) {
  fireEvent.press(screen.getByRole('button', { name: /Country/ }));
  fireEvent.changeText(screen.getByLabelText('Search countries'), country);
  fireEvent.press(screen.getByRole('radio', { name: new RegExp(country) }));
}

test('a number shows its own flag and is left alone until somebody types', () => {
  render(<Field start="+44 20 7946 0958" />, { wrapper: SheetHost });
  expect(flag('United Kingdom')).toBeVisible();
  expect(onChange).not.toHaveBeenCalled();

  fireEvent.changeText(field(), '+44 20 7946 095');
  expect(field()).toHaveProp('value', '+44207946095');
});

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

test.each([
  ['+39', '+39+', '+'],
  ['+393472345678', '+393472345678+', '+393472345678'],
  ['+393472345678', '++393472345678', '+393472345678'],
  ['+393472345678', '+393472345678+44 7912 123456', '+447912123456'],
])('"%s" that becomes "%s" is now "%s"', (before, text, after) => {
  render(<Field start={before} />, { wrapper: SheetHost });
  fireEvent.changeText(field(), text);
  expect(field()).toHaveProp('value', after);
});

test('a "+" that is left over from deleting goes, and one that somebody typed stays', () => {
  render(<Field start="" />, { wrapper: SheetHost });
  const press = (key: string) => fireEvent(field(), 'keyPress', { nativeEvent: { key } });
  const type = (...texts: string[]) => {
    for (const text of texts) fireEvent.changeText(field(), text);
  };
  type('6', '+1', '+', '2125550142');
  expect(field()).toHaveProp('value', '+12125550142');

  press('+');
  type('+', '+4', '+');
  expect(field()).toHaveProp('value', '+');
  act(() => setValue(''));
  type('6', '+1', '+');
  expect(field()).toHaveProp('value', '');

  type('+44 7911 123456');
  pick('United States');
  press('Backspace');
  type('+');
  expect(field()).toHaveProp('value', '');

  // In place of the whole number, where its key is told too late or never.
  type('2125550142', '+');
  expect(field()).toHaveProp('value', '+');
});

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

test.each([
  ['+52 1 55 1234 5678', '+525512345678'],
  ['044 55 1234 5678', '+525512345678'],
  ['1 212 555 0142', '+5212125550142'],
])('"%s" is "%s" on a phone in Mexico, pasted over a beginning or typed key by key', (text, value) => {
  jest.spyOn(locale, 'getRegion').mockReturnValue('MX');
  render(<Field start="+525" />, { wrapper: SheetHost });
  fireEvent.changeText(field(), text);
  expect(field()).toHaveProp('value', value);
  fireEvent.changeText(field(), '');
  for (const key of text) fireEvent.changeText(field(), field().props.value + key);
  expect(field()).toHaveProp('value', value);
  expect(phoneNumberSchema.safeParse(value).success).toBe(!value.startsWith('+521'));
});

test('a picked flag changes the code alone, and the flag that is there already changes nothing', () => {
  render(<Field start="+1 212 555 0123" />, { wrapper: SheetHost });
  pick('United States');
  expect(onChange).not.toHaveBeenCalled();
  pick('France');
  expect(field()).toHaveProp('value', '+332125550123');
});
