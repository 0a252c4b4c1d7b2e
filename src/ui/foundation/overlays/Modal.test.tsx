import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';
import { SheetHost } from '../../../../test/SheetHost';
import { Modal, type ModalOptions } from './Modal';
import { toSnapPoint } from './modalSnapPoints';
import { TransparentModal } from './TransparentModal';

const onClose = jest.fn();
const modal = (props: Partial<ModalOptions>) => (
  <SheetHost>
    <Modal isOpen onClose={onClose} {...props}>
      <Text>Content</Text>
    </Modal>
  </SheetHost>
);

beforeEach(() => onClose.mockClear());

test.each([
  [0, 1],
  [-20, 1],
  [300, 300],
  ['', '1%'],
  [' 0 ', '1%'],
  ['0%', '1%'],
  ['50%', '50%'],
])('the snap point %j becomes %j', (given, expected) => expect(toSnapPoint(given)).toBe(expected));

test('Cancel and Done tell the screen, then close', () => {
  const order: string[] = [];
  const closing = { onClose: () => order.push('close') };
  render(modal({ ...closing, onCancel: () => order.push('cancel'), onDone: () => order.push('done') }));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(order).toEqual(['cancel', 'close', 'done', 'close']);
});

test('a disabled Done ignores presses', () => {
  render(modal({ onDoneDisabled: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(onClose).not.toHaveBeenCalled();
});

test.each([
  [false, 0],
  [true, 1],
])('with pressBackgroundToDismiss %s, a press on a transparent sheet closes it %i times', (dismisses, times) => {
  render(
    <SheetHost>
      <TransparentModal isOpen onClose={onClose} pressBackgroundToDismiss={dismisses}>
        <Text>Content</Text>
      </TransparentModal>
    </SheetHost>,
  );
  fireEvent.press(screen.getByText('Content'));
  expect(onClose).toHaveBeenCalledTimes(times);
});

describe('with the keyboard up', () => {
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  beforeEach(() => {
    jest.useFakeTimers();
    const listeners = jest.spyOn(Keyboard, 'addListener');
    render(modal({}));
    const [, didShow] = listeners.mock.calls.find(([event]) => event === 'keyboardDidShow') ?? [];
    act(() => didShow?.({} as never));
    screen.rerender(modal({ isOpen: false }));
  });
  afterEach(() => jest.useRealTimers());

  test('the sheet follows half a second after it', () => {
    pass(499);
    expect(screen.getByText('Content')).toBeVisible();
    pass(1);
    expect(screen.queryByText('Content')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('a sheet opened again in time stays', () => {
    pass(300);
    screen.rerender(modal({ isOpen: true }));
    pass(2000);
    expect(screen.getByText('Content')).toBeVisible();
  });
});
