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

/** Loads the next page as its end comes near. */
export function VexoInfiniteList<Item>({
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
