import { reloadAppAsync } from 'expo';
import { Slot } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { alert } from '@/platform/dialogs/alert';
import { NavigationReadyProvider, NavigationReadySignal } from '@/services/navigation/readiness';
import { SentryBoundary } from './SentryBoundary';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));
jest.mock('@/platform/dialogs/alert', () => ({ alert: jest.fn() }));

function Broken(): never {
  throw new Error('broken');
}

/** A failure above the navigator: the error screen stays, wherever the app goes. */
function renderBroken(hideBackButton = false) {
  return renderRouter(
    {
      _layout: () => (
        <NavigationReadyProvider>
          <SentryBoundary hideBackButton={hideBackButton}>
            <Broken />
          </SentryBoundary>
          <Slot />
          <NavigationReadySignal />
        </NavigationReadyProvider>
      ),
      index: () => null,
      welcome: () => null,
      account: () => null,
      'deep/[id]/screen': () => null,
    },
    { initialUrl: '/deep/1/screen' },
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const wait = () => act(() => jest.advanceTimersByTime(500));

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['error', 'log'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('tries one safe place with each press, then offers a restart, and says when that fails', async () => {
  const { getPathname } = renderBroken();
  for (const [label, address] of [
    ['Go to Home', '/'],
    ['Go to Welcome', '/welcome'],
    ['Go to Profile', '/account'],
  ]) {
    press(label);
    press('Navigating...'); // the second tap of a hurried person
    expect(getPathname()).toBe(address);
    wait();
  }
  screen.getByText('Tried: /, welcome, account');

  press('Restart App');
  const [title, , buttons] = jest.mocked(alert).mock.lastCall ?? [];
  expect(title).toBe('Navigation Error');
  jest.mocked(reloadAppAsync).mockRejectedValueOnce(new Error('no'));
  await act(async () => buttons?.[1].onPress?.());
  expect(alert).toHaveBeenLastCalledWith('Restart Required', expect.any(String), [{ text: 'OK' }]);
});

test('has no button where nothing above could navigate', () => {
  renderBroken(true);
  screen.getByText('Party Foul...');
  expect(screen.queryByRole('button')).toBeNull();
});
