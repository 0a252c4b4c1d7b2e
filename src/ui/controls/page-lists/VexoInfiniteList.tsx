import type { ReactNode } from 'react';
import { VexoList, type VexoListProps } from '@/ui/foundation/lists/VexoList';
import { PageList } from './PageList';

type Props<Item> = VexoListProps<Item> & {
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  fetchNextPage?: () => unknown;
  FetchingNextPageComponent?: ReactNode;
  /** For screens that draw their own header: the list then needs no `Page` around it. */
  inPageUsingCustomHeader?: boolean;
};

/** Newer rows push an older one into the next page, with which it comes again. Shown twice, it would leave a gap. */
const withoutRepeats = <Item,>(
  rows: readonly Item[],
  keyOf: NonNullable<Props<Item>['keyExtractor']>,
): readonly Item[] => [...new Map(rows.map((row, index) => [keyOf(row, index), row])).values()];

/** Loads the next page as its end comes near. */
export function VexoInfiniteList<Item>({
  data,
  keyExtractor,
  hasNextPage = false,
  isFetchingNextPage = false,
  fetchNextPage,
  FetchingNextPageComponent,
  inPageUsingCustomHeader = false,
  onEndReached,
  ListFooterComponent,
  ...list
}: Props<Item>) {
  const List = inPageUsingCustomHeader ? VexoList : PageList;
  return (
    <List<Item>
      {...list}
      data={data && keyExtractor ? withoutRepeats(data, keyExtractor) : data}
      keyExtractor={keyExtractor}
      onEndReached={() => {
        onEndReached?.();
        if (hasNextPage && !isFetchingNextPage) fetchNextPage?.();
      }}
      ListFooterComponent={
        <>
          {isFetchingNextPage && FetchingNextPageComponent}
          {ListFooterComponent}
        </>
      }
    />
  );
}
