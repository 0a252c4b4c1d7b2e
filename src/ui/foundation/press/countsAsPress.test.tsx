import { fireEvent, render, screen } from '@testing-library/react-native';
import { mayPressAgain } from './countsAsPress';
import { onTouchDown } from './onTouchDown';
import { Pressable } from './Pressable';

const pressed = jest.fn();
beforeEach(() => {
  mayPressAgain();
  pressed.mockReset();
});

const at = (pageX: number, pageY: number, timestamp: number) => ({ nativeEvent: { pageX, pageY, timestamp } });
const press = (event?: object) => fireEvent.press(screen.getByRole('button'), event);

test.each<[string, (object | undefined)[], number]>([
  ['the two halves of a double tap', [at(50, 50, 1000), at(60, 45, 1300)], 1],
  ['a press after a moment', [at(50, 50, 1000), at(50, 50, 1400)], 2],
  ['the neighbour, right after', [at(50, 50, 1000), at(50, 94, 1100)], 2],
  ['a third tap, which is late enough', [at(50, 50, 1000), at(50, 50, 1250), at(50, 50, 1500)], 2],
  ['a screen reader, which touches nothing', [undefined, undefined], 2],
])('%s', (_, events, count) => {
  render(<Pressable role="button" onPress={pressed} />);
  events.forEach(press);
  expect(pressed).toHaveBeenCalledTimes(count);
});

test('what has come after a touch takes no press, either', () => {
  const { rerender } = render(<Pressable role="button" {...onTouchDown(pressed)} />);
  fireEvent(screen.getByRole('button'), 'pressIn', at(20, 60, 1000));
  rerender(<Pressable role="button" onPress={pressed} />);
  press(at(20, 60, 1420)); // the second half began 300 ms after the first
  expect(pressed).toHaveBeenCalledTimes(1);
});

test('what is pressed in quick succession counts each time', () => {
  const count = () => {
    mayPressAgain();
    pressed();
  };
  render(<Pressable role="button" onPress={count} />);
  for (const time of [1000, 1100, 1200]) press(at(50, 50, time));
  expect(pressed).toHaveBeenCalledTimes(3);
});
