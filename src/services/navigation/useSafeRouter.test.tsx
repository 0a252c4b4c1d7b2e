import { act, render, renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';
import { useEffect } from 'react';
import { NavigationReadyProvider, NavigationReadySignal, useNavigationReady } from './readiness';
import { useSafeRouter } from './useSafeRouter';

jest.mock('expo-router', () => {
  const router = { push: jest.fn(), replace: jest.fn(), back: jest.fn(), canGoBack: jest.fn(() => false) };
  return { router, useRouter: () => router };
});
const { push, replace, back, canGoBack } = jest.mocked(router);

let log: Record<'error' | 'warn' | 'log', jest.SpyInstance>;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const silence = (method: 'error' | 'warn' | 'log') => jest.spyOn(console, method).mockImplementation(() => {});
  log = { error: silence('error'), warn: silence('warn'), log: silence('log') };
});

const useRouterAndReadiness = () => ({ router: useSafeRouter(), ...useNavigationReady() });

function renderRouter() {
  const { result, unmount } = renderHook(useRouterAndReadiness, { wrapper: NavigationReadyProvider });
  return {
    early: result.current.router,
    current: () => result.current.router,
    becomeReady: () => act(() => result.current.markNavigationReady()),
    unmount,
  };
}

const pushed = () => push.mock.calls.map(([href]) => href);

test('holds the first ten requests until there is a navigator, then runs them in order', () => {
  const { early, current, becomeReady } = renderRouter();
  const hrefs = Array.from({ length: 11 }, (_, index) => `/g/${index}` as const);
  for (const href of hrefs) early.push(href);
  expect(pushed()).toEqual([]);
  becomeReady();
  expect(pushed()).toEqual(hrefs.slice(0, 10));
  expect(log.warn).toHaveBeenCalledWith('[SafeRouter] Navigation queue full, dropping push("/g/10")');
  expect(current()).not.toBe(early);
});

test('forgets requests after 5 seconds, and takes later ones', () => {
  const { early, becomeReady } = renderRouter();
  early.push('/home');
  jest.advanceTimersByTime(5000);
  early.push('/orders');
  jest.advanceTimersByTime(4999);
  becomeReady();
  expect(pushed()).toEqual(['/orders']);
  expect(log.error).toHaveBeenCalledTimes(1);
});

test('a callback made before there was a navigator still works afterwards', () => {
  const { early, becomeReady } = renderRouter();
  becomeReady();
  early.push('/home');
  expect(pushed()).toEqual(['/home']);
});

test('one failure stops neither the other requests nor the caller', () => {
  const { early, current, becomeReady } = renderRouter();
  push.mockImplementation((href) => {
    if (href === '/orders') throw new Error('no such screen');
  });
  for (const href of ['/home', '/orders', '/account'] as const) early.push(href);
  becomeReady();
  expect(pushed()).toEqual(['/home', '/orders', '/account']);
  current().push('/orders');
  expect(log.error.mock.calls.map(([text]) => text)).toEqual([
    '[SafeRouter] Navigation action failed:',
    '[SafeRouter] Navigation failed for push("/orders"):',
  ]);
});

test('decides where back leads when it runs', () => {
  const { early, current, becomeReady } = renderRouter();
  canGoBack.mockReturnValueOnce(true);
  expect(early.canGoBack()).toBe(true);
  early.back();
  becomeReady();
  expect(replace).toHaveBeenCalledWith('/');
  canGoBack.mockReturnValueOnce(true);
  current().back();
  expect(back).toHaveBeenCalledTimes(1);
});

test('drops what a closed screen had asked for', () => {
  const { early, unmount } = renderRouter();
  early.push('/home');
  unmount();
  jest.advanceTimersByTime(5000);
  expect(push).not.toHaveBeenCalled();
  expect(log.error).not.toHaveBeenCalled();
});

test('a log line never holds the token of a sign-in link', () => {
  const { early } = renderRouter();
  for (let count = 0; count < 10; count++) early.back();
  early.replace('/magic/eyJ.a.b?x=1');
  early.replace({ pathname: '/magic/[token]', params: { token: 'eyJ.a.b' } });
  expect(log.warn).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(log.warn.mock.calls)).not.toContain('eyJ');
});

function FirstScreen() {
  const router = useSafeRouter();
  useEffect(() => router.replace('/home'), [router]);
  return null;
}

test('the redirect of the first screen waits for the signal that stands after it', () => {
  render(
    <NavigationReadyProvider>
      <FirstScreen />
      <NavigationReadySignal />
    </NavigationReadyProvider>,
  );
  expect(replace).toHaveBeenCalledWith('/home');
  expect(log.log.mock.calls).toEqual([['[NavigationReady] Navigation is now ready']]);
});
