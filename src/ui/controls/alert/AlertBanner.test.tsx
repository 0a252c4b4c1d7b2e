import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Alert, AlertTitle } from './AlertBanner';

jest.useFakeTimers();
const handleDismiss = jest.fn();
beforeEach(() => handleDismiss.mockClear());

const banner = (props: Partial<ComponentProps<typeof Alert>>) => (
  <Alert handleDismiss={handleDismiss} {...props}>
    <AlertTitle>Saved</AlertTitle>
  </Alert>
);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isDrawn = () => screen.queryByText('Saved') !== null;

test('closes itself once its time is over, and returns when it is opened again', () => {
  const { rerender } = render(banner({ dismissible: true, duration: 5000 }));
  wait(4999);
  expect(handleDismiss).not.toHaveBeenCalled();
  wait(1);
  expect(handleDismiss).toHaveBeenCalledTimes(1);
  expect(isDrawn()).toBe(true);
  wait(200);
  expect(isDrawn()).toBe(false);

  rerender(banner({ dismissible: true, duration: 5000, open: false }));
  rerender(banner({ dismissible: true, duration: 5000, open: true }));
  expect(isDrawn()).toBe(true);
});

test('a caller that closes it as well hears of it once', () => {
  const { rerender } = render(banner({ dismissible: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  rerender(banner({ dismissible: true, open: false }));
  wait(1000);
  expect(handleDismiss).toHaveBeenCalledTimes(1);
  expect(isDrawn()).toBe(false);
});

test('stays for ever without a close button, and when it is opened again in time', () => {
  const { rerender } = render(banner({ duration: 100 }));
  wait(10000);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(banner({ open: false }));
  wait(150);
  rerender(banner({ open: true }));
  wait(1000);
  expect(isDrawn()).toBe(true);
});
