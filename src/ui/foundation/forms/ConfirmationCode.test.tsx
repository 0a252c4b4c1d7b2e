import { fireEvent, render, screen } from '@testing-library/react-native';
import { ConfirmationCodeBody } from './ConfirmationCode';
import { editCode } from './editCode';

const field = () => screen.getByLabelText('Confirmation code');
const type = (text: string) => fireEvent.changeText(field(), text);

test.each([
  ['', '123 456', '123456'],
  ['12', '123', '123'],
  ['12', '12987654', '987654'],
  ['123456', '1234567', '123456'],
  ['123456', '12345', '12345'],
])('%j becoming %j gives %j', (before, text, after) => {
  expect(editCode(before, text, 6)).toBe(after);
});

test('reports each completion once, also of the same code', () => {
  const onConfirm = jest.fn();
  const body = () => <ConfirmationCodeBody autoConfirm onConfirm={(code) => onConfirm(code)} />;
  render(body());
  type('12345');
  expect(onConfirm).not.toHaveBeenCalled();
  type('123456');
  screen.rerender(body());
  expect(onConfirm.mock.calls).toEqual([['123456']]);
  type('12345');
  type('123456');
  expect(onConfirm).toHaveBeenCalledTimes(2);
});

test.each([
  ['on a cell starts again from there', '123456', 110, '12'],
  ['between two cells starts again behind it', '123456', 95, '12'],
  ['behind the last cell changes the last letter', '123456', 320, '12345'],
  ['on a cell of a half-typed code starts again from there', '1234', 110, '12'],
  ['between two cells of a half-typed code changes nothing', '1234', 95, '1234'],
])('a tap %s', (_, code, locationX, left) => {
  const onConfirm = jest.fn();
  render(<ConfirmationCodeBody onConfirm={onConfirm} />);
  type('123456');
  ['1', '2', '3', '4', '5', '6'].forEach((digit, index) => {
    fireEvent(screen.getByText(digit, { includeHiddenElements: true }), 'layout', {
      nativeEvent: { layout: { x: index * 50, y: 0, width: 36, height: 36 } },
    });
  });
  type(code);
  fireEvent(field(), 'pressIn', { nativeEvent: { locationX } });
  expect(field()).toHaveProp('value', left);
});

test('the button waits for the last character', () => {
  const onConfirm = jest.fn();
  render(<ConfirmationCodeBody onConfirm={onConfirm} />);
  type('12345');
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(onConfirm).not.toHaveBeenCalled();
  type('123456');
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(onConfirm).toHaveBeenCalledWith('123456');
});
