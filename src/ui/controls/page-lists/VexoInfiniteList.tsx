import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { VexoList, type VexoListProps } from '@/ui/foundation/lists/VexoList';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { PageList } from './PageList';

type Props<Item> = VexoListProps<Item> & {
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  /** A query's own, or one that resolves when the page has come or failed. */
  fetchNextPage?: (options: { cancelRefetch: boolean }) => unknown;
  FetchingNextPageComponent?: ReactNode;
  /** For screens that draw their own header: the list then needs no `Page` around it. */
  inPageUsingCustomHeader?: boolean;
  onLightBackground?: boolean;
};

/** Newer rows push an older one into the next page, with which it comes again. Shown twice, it would leave a gap. */
const withoutRepeats = <Item,>(
  rows: readonly Item[],
  keyOf: NonNullable<Props<Item>['keyExtractor']>,
): readonly Item[] => [...new Map(rows.map((row, index) => [keyOf(row, index), row])).values()];

/** Loads the next page as its end comes near. Where none came, its last row says so and asks again. */
export function VexoInfiniteList<Item>({
  data,
  keyExtractor,
  hasNextPage = false,
  isFetchingNextPage = false,
  fetchNextPage,
  FetchingNextPageComponent,
  inPageUsingCustomHeader = false,
  onLightBackground,
  onEndReached,
  ListFooterComponent,
  ...list
}: Props<Item>) {
  const List = inPageUsingCustomHeader ? VexoList : PageList;
  const rows = data && keyExtractor ? withoutRepeats(data, keyExtractor) : data;

  // The query itself forgets that a page is missing as soon as it has read the others anew.
  const [asked, setAsked] = useState<{ rows: typeof rows; error?: unknown; isCutOff: boolean }>();
  const unanswered = hasNextPage && !isFetchingNextPage && asked?.rows === rows ? asked : undefined;
  async function askForMore() {
    // A reload that is under way goes on: ended, it would leave old rows that pass for new.
    const answer = (await fetchNextPage?.({ cancelRefetch: false })) as { error?: unknown } | undefined;
    setAsked({ rows, error: answer?.error, isCutOff: !!answer && !answer.error });
  }
  // A reload takes the place of the next page, and brings none. Nothing has failed then. Another one may follow it.
  const cutOff = unanswered?.isCutOff ? unanswered : undefined;
  const askAgain = useEffectEvent(askForMore);
  useEffect(() => {
    if (cutOff) void askAgain();
  }, [cutOff]);

  return (
    <List<Item>
      {...list}
      data={rows}
      keyExtractor={keyExtractor}
      onEndReached={() => {
        onEndReached?.();
        if (hasNextPage && !isFetchingNextPage) void askForMore();
      }}
      ListFooterComponent={
        <>
          {isFetchingNextPage && FetchingNextPageComponent}
          {unanswered && !cutOff && (
            <LoadFailure compact error={unanswered.error} onRetry={askForMore} onLightBackground={onLightBackground} />
          )}
          {ListFooterComponent}
        </>
      }
    />
  );
}
