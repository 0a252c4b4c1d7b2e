import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { SheetHost } from '../../../test/SheetHost';
import { NotificationProvider, useNotification } from './NotificationProvider';

function Sender() {
  const { showNotification } = useNotification();
  const send = () => {
    for (const title of 'ABCDEF') showNotification({ identifier: title, content: { title } });
  };
  return <Button title="Send" onPress={send} />;
}

const titles = () => screen.queryAllByText(/^[A-F]$/).map(({ props }) => props.children);

test('the five newest pushes show until they are pressed or five seconds old', () => {
  jest.useFakeTimers();
  render(
    <NotificationProvider>
      <Sender />
    </NotificationProvider>,
    { wrapper: SheetHost },
  );
  fireEvent.press(screen.getByText('Send'));
  fireEvent.press(screen.getByRole('button', { name: 'F' }));
  act(() => jest.advanceTimersByTime(4999));
  expect(titles()).toEqual(['B', 'C', 'D', 'E']);
  act(() => jest.advanceTimersByTime(1));
  expect(titles()).toEqual([]);
});
