import { type InfiniteData, QueryClientProvider, useInfiniteQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { HeaderHeightContext } from 'expo-router/react-navigation';
import { Text } from 'react-native';
import * as keyboard from '@/platform/input/keyboard';
import { queryClient } from '@/services/api/queryClient';
import { PageWrapperContextProvider } from '@/ui/foundation/layout/PageWrapperContext';
import { PageKeyboardAwareScrollView } from './PageKeyboardAwareScrollView';
import { VexoInfiniteList } from './VexoInfiniteList';
import { VexoSectionList } from './VexoSectionList';

jest.useFakeTimers();

const row = ({ item }: { item: string }) => <Text>{item}</Text>;

test.each([
  ['there is one', { hasNextPage: true }, 1],
  ['it is on its way', { hasNextPage: true, isFetchingNextPage: true }, 0],
  ['there is none', {}, 0],
])('the end of a list asks for the next page as it should when %s', async (_, pages, requests) => {
  const fetchNextPage = jest.fn();
  const onEndReached = jest.fn();
  render(
    <VexoInfiniteList
      inPageUsingCustomHeader
      tabBarAwareFooter={false}
      data={['Neon Harbour']}
      renderItem={row}
      FetchingNextPageComponent={<Text>More is coming</Text>}
      {...{ fetchNextPage, onEndReached, ...pages }}
    />,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onEndReached).toHaveBeenCalledTimes(1);
  expect(fetchNextPage).toHaveBeenCalledTimes(requests);
  expect(screen.queryByText('More is coming') !== null).toBe('isFetchingNextPage' in pages);
});

const nameOf = ({ pages }: InfiniteData<number>) => pages.map((page) => `Page ${page}`);

function PagedList({ read }: { read: (context: { pageParam: number }) => Promise<number> }) {
  const pages = useInfiniteQuery({
    queryKey: ['pages'],
    queryFn: read,
    initialPageParam: 0,
    getNextPageParam: (last) => (last ? undefined : 1),
    retry: false,
    select: nameOf,
  });
  return <VexoInfiniteList inPageUsingCustomHeader tabBarAwareFooter={false} renderItem={row} {...pages} />;
}

test('a next page that failed is asked for once, and again from the last row, also after a reload', async () => {
  let isAway = true;
  const read = jest.fn(async ({ pageParam }) => (pageParam && isAway ? Promise.reject(new Error()) : pageParam));
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  render(<PagedList read={read} />, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await pass();
  expect(screen.getByText('Check your connection and try again.')).toBeVisible();
  void queryClient.refetchQueries({ queryKey: ['pages'] });
  await pass();
  expect(read).toHaveBeenCalledTimes(3);

  isAway = false;
  fireEvent.press(screen.getByText('Try again'));
  await pass();
  expect(read).toHaveBeenCalledTimes(4);
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a next page that a reload has cut off comes after it, without a word of a failure', async () => {
  queryClient.clear();
  const read = jest.fn(async ({ pageParam }) => {
    await new Promise((resolve) => setTimeout(resolve, pageParam ? 2000 : 100));
    return pageParam;
  });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  render(<PagedList read={read} />, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await pass(1000);
  expect(read).toHaveBeenCalledTimes(2);
  void queryClient.refetchQueries({ queryKey: ['pages'] });
  await pass(1000);
  expect(screen.queryByText('Try again')).toBeNull();
  await pass(2000);
  expect(screen.getByText('Page 1')).toBeVisible();
  expect(read).toHaveBeenCalledTimes(4);
});

test('a next page that is asked for during reloads waits for them, and comes', async () => {
  queryClient.clear();
  let isAway = true;
  const read = jest.fn(async ({ pageParam }) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return pageParam && isAway ? Promise.reject(new Error()) : pageParam;
  });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const reload = () => queryClient.refetchQueries({ queryKey: ['pages'] });
  render(<PagedList read={read} />, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await pass(2500);
  isAway = false;
  void reload().then(reload);
  fireEvent.press(screen.getByText('Try again'));
  await pass(1500);
  expect(read.mock.calls.map(([{ pageParam }]) => pageParam)).toEqual([0, 1, 0, 0]);
  await pass(2000);
  expect(screen.getByText('Page 1')).toBeVisible();
});

test('a row that comes again with the next page stands once, and leaves no gap', async () => {
  const renderItem = jest.fn(row);
  render(
    <VexoInfiniteList
      inPageUsingCustomHeader
      data={['Neon Harbour', 'Velvet Hour', 'Velvet Hour', 'Last Call']}
      keyExtractor={(name) => name}
      renderItem={renderItem}
    />,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(renderItem).toHaveBeenCalledWith(expect.objectContaining({ item: 'Last Call', index: 2 }));
});

const sections = [{ data: ['Neon Harbour'] }];

test.each([
  ['loading', { loading: true, sections, numSkeleton: 2 }, ['Skeleton', 'Skeleton']],
  ['empty', { sections: [] }, ['Nothing']],
  ['filled', { sections }, ['Head', 'Neon Harbour']],
])('a section list that is %s shows that alone', (_, state, texts) => {
  render(
    <VexoSectionList
      {...state}
      renderItem={row}
      ListHeaderComponent={<Text>Head</Text>}
      SkeletonComponent={<Text>Skeleton</Text>}
      EmptyComponent={<Text>Nothing</Text>}
    />,
  );
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

test.each([
  ['opaque, and pushes the page down', 0, 80],
  ['transparent, and lies over the page', 80, 0],
])('where the header is %s, Android knows how far below the top its form stands', (_, headerPaddingTop, above) => {
  const form = jest.spyOn(keyboard, 'KeyboardAwareScrollView');
  render(
    <HeaderHeightContext value={80}>
      <PageWrapperContextProvider headerPaddingTop={headerPaddingTop}>
        <PageKeyboardAwareScrollView />
      </PageWrapperContextProvider>
    </HeaderHeightContext>,
  );
  expect(form.mock.lastCall?.[0]).toMatchObject({ keyboardVerticalOffset: above });
});
