import { MutationObserver } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, type View } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { queryClient } from '@/services/api/queryClient';
import { Button } from '../press/Button';
import { ToastProvider, useToast } from './Toast';

/** Toast and button lie in the same place. */
jest.mock('@/platform/input/touches', () => ({
  ...jest.requireActual('@/platform/input/touches'),
  measureFrame: (_: View, report: (frame: object) => void) => report({ x: 20, y: 740, width: 350, height: 50 }),
}));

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
  ['over what was pressed', 760, 'Text', -60],
  ['over a button', 0, 'Button', -58],
  ['over nothing that counts', 0, 'Text', 0],
] as const)('a toast rises %s', async (_, clientY, what, translateY) => {
  screen.rerender(what === 'Text' ? <Screen /> : <Button>Next</Button>);
  fireEvent(screen.getByText(what === 'Text' ? 'Screen' : 'Next'), 'pointerUp', {
    nativeEvent: { clientX: 100, clientY },
  });
  act(() => toasts.showToast({ type: 'info', title: 'News' }));
  fireEvent(screen.getByTestId('toast-place'), 'layout');
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(getAnimatedStyle(screen.getByTestId('toast-place') as never)).toMatchObject({ transform: [{ translateY }] });
});
