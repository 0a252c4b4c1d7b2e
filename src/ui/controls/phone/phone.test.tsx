import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SheetHost } from '../../../../test/SheetHost';
import { formatPhoneNumberWithCountryCode, replaceCallingCode } from './formatPhoneNumberWithCountryCode';
import { searchCountries } from './phoneCountries';
import { VEXOPhoneInput } from './VEXOPhoneInput';

test.each([
  ['', 'us', ''],
  ['5', 'us', '+15'],
  ['+', 'us', '+1'],
  ['1555', 'us', '+1555'],
  ['(212) 555-0123', 'us', '+12125550123'],
  ['+4', 'us', '+14'],
  ['+44 20 7946 0958', 'us', '+442079460958'],
  ['020', 'gb', '+44020'],
  ['2+1', 'us', '+12'],
  ['2125550123+1', 'us', '+12125550123'],
  ['555', 'xx', ''],
])('"%s" in %s becomes "%s"', (text, country, value) => {
  expect(formatPhoneNumberWithCountryCode(text, country)).toBe(value);
});

test.each([
  ['+1', '+44'],
  ['+12125550123', '+44'],
  ['+1 212 555 0123', '+44 212 555 0123'],
  ['+44 20 7946 0958', '+44 20 7946 0958'],
  ['', ''],
])('"%s" becomes "%s" when the flag turns British', (before, after) => {
  expect(replaceCallingCode(before, 'gb')).toBe(after);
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

test('a number shows its own flag and is left alone until somebody types', () => {
  render(<Field start="+44 20 7946 0958" />, { wrapper: SheetHost });
  expect(flag('United Kingdom')).toBeVisible();
  expect(onChange).not.toHaveBeenCalled();

  fireEvent.changeText(field(), '+44 20 7946 095');
  expect(field()).toHaveProp('value', '+44207946095');

  fireEvent.changeText(field(), '');
  fireEvent.changeText(field(), '7');
  expect(field()).toHaveProp('value', '+447');
});

test('a whole number of another country brings its flag, pasted or set by the screen', () => {
  render(<Field start="" />, { wrapper: SheetHost });
  fireEvent.changeText(field(), '+49 30 901820');
  expect(flag('Germany')).toBeVisible();
  fireEvent.changeText(field(), '');
  expect(flag('Germany')).toBeVisible();
  act(() => setValue('+14165550123'));
  expect(flag('Canada')).toBeVisible();
});

test('a picked flag brings its code, and the flag that is there already changes nothing', () => {
  render(<Field start="+1 212 555 0123" />, { wrapper: SheetHost });
  const pick = (country: string) => {
    fireEvent.press(screen.getByRole('button', { name: /Country/ }));
    fireEvent.changeText(screen.getByLabelText('Search countries'), country);
    fireEvent.press(screen.getByRole('radio', { name: new RegExp(country) }));
  };
  pick('United States');
  expect(onChange).not.toHaveBeenCalled();
  pick('France');
  expect(field()).toHaveProp('value', '+33 212 555 0123');
});
