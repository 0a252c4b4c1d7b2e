import { act, render, screen } from '@testing-library/react-native';
import { type ToastOptions, ToastProvider, useToast } from './Toast';

let showToast: ReturnType<typeof useToast>['showToast'];
function Screen() {
  showToast = useToast().showToast;
  return null;
}

const show = (title: string, duration?: number, more?: Partial<ToastOptions>) =>
  act(() => showToast({ type: 'info', title, ...more }, duration));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  render(<Screen />, { wrapper: ToastProvider });
});
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, 4000],
  [2000, 2000],
  [6000, 6000],
])('asked for %s ms, a toast stays %s', (asked, stays) => {
  show('Copied', asked);
  pass(stays - 1);
  expect(screen.getByText('Copied')).toBeVisible();
  pass(1);
  expect(screen.queryByText('Copied')).toBeNull();
});

test('a new toast takes the place of the old one, with its whole time, even in the same millisecond', () => {
  show('First');
  show('Second');
  expect(screen.queryByText('First')).toBeNull();
  pass(3999);
  expect(screen.getByText('Second')).toBeVisible();
  pass(1);
  expect(screen.queryByText(/First|Second/)).toBeNull();
});

test('without a provider nothing happens', () => {
  screen.unmount();
  render(<Screen />);
  expect(() => show('Copied')).not.toThrow();
});
