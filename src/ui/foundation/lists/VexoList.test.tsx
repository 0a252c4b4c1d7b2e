import type { FlashListRef } from '@shopify/flash-list';
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';
import { useTabBarSettings } from '../layout/TabBarSettings';
import { ToastProvider } from '../overlays/Toast';
import { Spacing } from '../tokens/measures';
import { type Refresh, useRefresh, validCount, validGap } from './listRules';
import { VexoList, type VexoListProps } from './VexoList';

// The recycling list goes on measuring after the test.
jest.useFakeTimers();

const draw = (props: Partial<VexoListProps<string>>) =>
  render(
    <VexoList<string>
      renderItem={({ item }) => <Text>{item}</Text>}
      SkeletonComponent={<Text>skeleton</Text>}
      EmptyComponent={<Text>empty</Text>}
      {...props}
    />,
  );

const count = (text: string) => screen.queryAllByText(text).length;

test.each<[string, Partial<VexoListProps<string>>, { skeletons: number; empty: number }]>([
  ['loading', { loading: true }, { skeletons: 4, empty: 0 }],
  ['loading, six to come', { loading: true, data: [], numSkeleton: 6 }, { skeletons: 6, empty: 0 }],
  ['loading without a skeleton', { loading: true, SkeletonComponent: undefined }, { skeletons: 0, empty: 0 }],
  ['loaded, nothing there', { data: [] }, { skeletons: 0, empty: 1 }],
  ['no list at all', { data: 'oops' as unknown as string[] }, { skeletons: 0, empty: 1 }],
  ['loading again', { loading: true, data: ['a'] }, { skeletons: 0, empty: 0 }],
])('%s', (_, props, { skeletons, empty }) => {
  draw(props);
  expect({ skeletons: count('skeleton'), empty: count('empty') }).toEqual({ skeletons, empty });
});

test('a list that is told of no scroll steps asks for all, or a browser would leave it without rows', () => {
  draw({ data: ['a'], scrollEventThrottle: 0 });
  expect(screen.UNSAFE_getByType(ScrollView).props.scrollEventThrottle).toBe(16);
});

test('what comes above the first row is in sight, unless a list is to keep its place', () => {
  const anchor = () => screen.UNSAFE_getByType(ScrollView).props.maintainVisibleContentPosition;
  const { rerender } = draw({ data: ['a'] });
  expect(anchor()).toBeUndefined();
  rerender(<VexoList data={['a']} renderItem={null} maintainVisibleContentPosition={{ disabled: false }} />);
  expect(anchor()).toBeDefined();
});

test('another search begins at the top, and other news leave the list where it is', () => {
  const list = createRef<FlashListRef<string>>();
  const drawn = (search: string, data: string[]) => (
    <VexoList ref={list} search={search} data={data} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = render(drawn('', ['Ada', 'Ben']));
  const scroll = jest.spyOn(list.current as FlashListRef<string>, 'scrollToOffset');
  rerender(drawn('', ['Ada', 'Ben', 'Cleo']));
  expect(scroll).not.toHaveBeenCalled();
  rerender(drawn('b', ['Ben']));
  expect(scroll).toHaveBeenCalledWith({ offset: 0, animated: false });
});

test('what is no valid number becomes the usual one', () => {
  expect([0, 12, -1, Number.NaN, '8', undefined].map(validGap)).toEqual([0, 12, ...Array(4).fill(Spacing.M)]);
  expect([1, 100, 0, -3, 101, '8', undefined].map(validCount)).toEqual([1, 100, 4, 4, 4, 4, 4]);
});

test.each([
  ['succeeds', () => Promise.resolve()],
  ['fails', () => Promise.reject(new Error('No network'))],
  [
    'throws at once',
    () => {
      throw new Error('Broken');
    },
  ],
])('the spinner stops when the reload %s', async (_, refresh) => {
  const { result } = renderHook(() => useRefresh(refresh));
  act(() => result.current.onRefresh());
  expect(result.current.refreshing).toBe(true);
  await waitFor(() => expect(result.current.refreshing).toBe(false));
});

const ofOne = (refetch: Refresh) => refetch;
const ofSeveral = (refetch: Refresh) => () => Promise.all([Promise.resolve(), refetch()]);
const ofAny = (refetch: Refresh) => () => Promise.allSettled([Promise.reject(), refetch()]);

test.each([
  ['of one read, with old rows', ofOne, ['old row'], 1],
  ['of several, with old rows', ofSeveral, ['old row'], 1],
  ['of several that may fail, with old rows', ofAny, ['old row'], 1],
  ['of an empty list, whose own block tells it', ofOne, undefined, 0],
])('a reload that fails, %s', async (_, refreshOf, initialData, toasts) => {
  const client = new QueryClient();
  const read = { queryKey: ['rows'], queryFn: () => Promise.reject(new Error()), retry: false, initialData };
  const query = new QueryObserver(client, read);
  const { result } = renderHook(() => useRefresh(refreshOf(() => query.refetch())), { wrapper: ToastProvider });
  act(() => result.current.onRefresh());
  await waitFor(() => expect(result.current.refreshing).toBe(false));
  expect(count('Check your connection and try again.')).toBe(toasts);
});

test('outside the tabs there is no tab bar, and strict readers hear of it', () => {
  const { result } = renderHook(() => useTabBarSettings({ throwIfNotInTabBarRoute: false }));
  expect(result.current.height).toBe(0);
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(() => useTabBarSettings())).toThrow(
    'useTabBarSettings must be used within a TabBarSettingsProvider',
  );
});
