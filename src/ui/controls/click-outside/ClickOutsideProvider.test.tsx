import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ClickOutsideProvider } from './ClickOutsideProvider';
import { useClickOutside } from './useClickOutside';

jest.mock('@/platform/input/touches', () => ({
  ...jest.requireActual('@/platform/input/touches'),
  measureFrame: (_: View, report: (frame: object) => void) => report({ x: 100, y: 100, width: 50, height: 50 }),
}));

const Control = ({ close }: { close: () => void }) => <View ref={useClickOutside(close)} testID="control" />;

test.each([
  ['a tap outside', [10, 10], [17, 3], 1],
  ['a tap on the edge', [150, 100], [150, 100], 0],
  ['a swipe outside', [10, 10], [10, 18], 0],
])('%s', (_, [startX, startY], [endX, endY], calls) => {
  const close = jest.fn();
  render(<Control close={close} />, { wrapper: ClickOutsideProvider });
  fireEvent(screen.getByTestId('control'), 'pointerDown', { nativeEvent: { clientX: startX, clientY: startY } });
  fireEvent(screen.getByTestId('control'), 'pointerUp', { nativeEvent: { clientX: endX, clientY: endY } });
  expect(close).toHaveBeenCalledTimes(calls);
});
