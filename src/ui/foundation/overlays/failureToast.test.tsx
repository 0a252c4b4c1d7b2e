import { MutationObserver } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient } from '@/services/api/queryClient';
import { ToastProvider, useToast } from './Toast';

let toasts: ReturnType<typeof useToast>;
function Screen() {
  toasts = useToast();
  return <Text>Screen</Text>;
}

const write = (procedure: string, error?: object) =>
  act(async () => {
    const mutation = new MutationObserver(queryClient, {
      mutationKey: [procedure.split('.')],
      mutationFn: async () => error && Promise.reject(error),
      onError: (failure) => toasts.showFailure(failure, 'Not saved'),
    });
    await mutation.mutate().catch(() => {});
  });

beforeEach(() => render(<Screen />, { wrapper: ToastProvider }));
afterEach(() => queryClient.clear());

test.each([
  [{ message: 'That name is taken.', data: { code: 'CONFLICT' } }, 'That name is taken.'],
  [new TypeError('Network request failed'), 'Check your connection and try again.'],
])('%p reads "%s"', async (error, reason) => {
  await write('groups.rename', error);
  expect(screen.getByText(reason)).toBeVisible();
});

test('a failure goes with the success of the same write, and of no other', async () => {
  await write('groups.rename', new Error());
  queryClient.getMutationCache().clear();
  await write('groups.follow');
  expect(screen.getByText('Not saved')).toBeVisible();
  await write('groups.rename');
  expect(screen.queryByText('Not saved')).toBeNull();
});

test.each([
  [760, { top: expect.any(Number) }],
  [40, { bottom: '5%' }],
])('after a press at %i of 800 a failure stands in the other half', async (clientY, place) => {
  fireEvent(screen.getByTestId('toast-layer'), 'layout', { nativeEvent: { layout: { height: 800 } } });
  fireEvent(screen.getByText('Screen'), 'pointerUp', { nativeEvent: { clientX: 100, clientY } });
  await write('groups.rename', new Error());
  expect(screen.getByTestId('toast-place').props.style).toContainEqual(place);
});
