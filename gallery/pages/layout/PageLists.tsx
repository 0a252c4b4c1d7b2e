/*
 * Shows the page-level lists one at a time: sections, flat rows, endless loading and a plain
 * scroll view. All but the scroll view share the same look and row renderer, and the buttons
 * choose which element is mounted. The mounted one sits inside a PageWrapperContextProvider, while
 * the buttons stay outside it. Fetching and refreshing are simulated with a timer.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { PageList } from '@/ui/controls/page-lists/PageList';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { PageSectionList } from '@/ui/controls/page-lists/PageSectionList';
import { VexoInfiniteList } from '@/ui/controls/page-lists/VexoInfiniteList';
import { PageWrapperContextProvider } from '@/ui/foundation/layout/PageWrapperContext';
import { Row } from '@/ui/foundation/layout/stacks';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';

/**
 * Three days of six parties make 18 rows. The title is part of each text, so the texts stay unique
 * once flattened; the scroll view uses them as keys.
 */
const days = ['Tonight', 'Tomorrow', 'Next week'].map((title) => ({
  title,
  data: Array.from({ length: 6 }, (_, index) => `${title}, party ${index + 1}`),
}));
const rows = days.flatMap(({ data }) => data);
const wait = () => new Promise<void>((done) => setTimeout(done, 1200));

const renderItem = ({ item }: { item: string }) => <Text className="rounded-lg bg-secondary p-3">{item}</Text>;
/**
 * Spread first wherever it is used, so props written after it take precedence.
 */
const look = {
  SkeletonComponent: <LegacySkeleton height={48} borderRadius={8} />,
  EmptyComponent: <Text className="p-4 text-center">Nothing on</Text>,
  contentContainerStyle: { paddingHorizontal: 16 },
};

/**
 * Holds its own page count and fetching flag, so both start afresh whenever this case is mounted
 * again.
 */
function Endless() {
  const report = useReport();
  const [pages, setPages] = useState(1);
  const [isFetching, setFetching] = useState(false);
  // The count is the one from the render that made this function, so two calls from the same
  // render both end at the same page instead of skipping one. Page 1 shows 15 rows, page 2 shows
  // 30 and page 3 shows 45, where hasNextPage turns false.
  const fetchNextPage = () => {
    report('fetchNextPage', pages + 1);
    setFetching(true);
    wait().then(() => {
      setPages(pages + 1);
      setFetching(false);
    });
  };
  return (
    <VexoInfiniteList
      {...look}
      data={Array.from({ length: pages * 15 }, (_, index) => `Row ${index + 1}`)}
      renderItem={renderItem}
      hasNextPage={pages < 3}
      isFetchingNextPage={isFetching}
      fetchNextPage={fetchNextPage}
      FetchingNextPageComponent={<ActivityIndicator color={Colors.white} style={{ padding: 12 }} />}
    />
  );
}

export function PageLists() {
  const report = useReport();
  const refresh = () => {
    report('refresh');
    // Returned so that the caller can wait for the 1.2 seconds to pass.
    return wait();
  };
  // Common to the three section cases; they differ only in having days, a loading flag or an empty
  // array.
  const sections = {
    ...look,
    refresh,
    renderItem,
    renderSectionHeader: ({ section }: { section: { title?: string } }) => <Text variant="h4">{section.title}</Text>,
  };
  // These are elements, not mounted components: all are created on each render, but only the
  // chosen one is mounted. The order of the keys is the order of the buttons.
  const lists = {
    sections: <PageSectionList {...sections} sections={days} />,
    'sections loading': <PageSectionList {...sections} loading />,
    'no sections': <PageSectionList {...sections} sections={[]} />,
    rows: <PageList {...look} data={rows} renderItem={renderItem} refresh={refresh} />,
    endless: <Endless />,
    'scroll view': (
      <PageScrollView contentContainerClassName="gap-2 px-4">
        {rows.map((row) => (
          <Text key={row} className="rounded-lg bg-secondary p-3">
            {row}
          </Text>
        ))}
      </PageScrollView>
    ),
  };
  const [shown, setShown] = useState<keyof typeof lists>('sections');
  // The key on the inner View forces a remount on each switch. Without it React would keep one
  // PageSectionList alive across the three section cases, along with its scroll position and
  // state.
  return (
    <View style={{ height: 700 }}>
      <Row wrap gap={2} className="p-4">
        {(Object.keys(lists) as (keyof typeof lists)[]).map((name) => (
          <Button key={name} size="sm" variant={name === shown ? 'default' : 'outline'} onPress={() => setShown(name)}>
            <Text>{name}</Text>
          </Button>
        ))}
      </Row>
      <PageWrapperContextProvider hasImage headerPaddingTop={40}>
        <View key={shown} style={{ flex: 1 }}>
          {lists[shown]}
        </View>
      </PageWrapperContextProvider>
    </View>
  );
}
