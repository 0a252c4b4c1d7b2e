/**
 * Turns a flat list of items into the rows of a timeline, where a header opens each day. The items
 * are first gathered by the text of their date, then the days are sorted, and at last each day is
 * unfolded into its header and its items. The flags on a row tell its place in the day and in the
 * whole, so whoever draws it need not look at the rows around it.
 */
export type TimelineItem<Item> =
  | { type: 'date_header'; key: string; date: string; isFirst: boolean }
  | { type: 'data_item'; key: string; data: Item; isLastInGroup: boolean; isLastItem: boolean };

export const isDateHeaderItem = <Item>(item: TimelineItem<Item>) => item.type === 'date_header';
export const isDataItem = <Item>(item: TimelineItem<Item>) => item.type === 'data_item';

interface Options<Item> {
  /** A date as text that sorts, such as "2025-03-05". */
  getItemDate: (item: Item) => string;
  /**
   * Becomes the key of the row as it is, so it should be unique in the list and not look like
   * `header-2025-03-05`.
   */
  getItemKey: (item: Item) => string;
  /**
   * Turns the days around, but not the items within a day.
   */
  reverseChronological?: boolean;
}

/** Puts each date before its items. These keep their order. */
export function transformToTimelineItems<Item>(
  items: readonly Item[],
  { getItemDate, getItemKey, reverseChronological = false }: Options<Item>,
): TimelineItem<Item>[] {
  // The dates come from the keys of a Map, so no two are equal and the comparison needs no zero.
  // The spread makes a new array, which may be sorted and reversed in place.
  const dates = [...groupItemsByDate(items, getItemDate)].sort(([a], [b]) => (a < b ? -1 : 1));
  if (reverseChronological) dates.reverse();
  return dates.flatMap(([date, group], index): TimelineItem<Item>[] => [
    { type: 'date_header', key: `header-${date}`, date, isFirst: index === 0 },
    ...group.map((data, place) => {
      // With one item on 2 January and two on 7 March, the January item closes its group at index
      // 0 of 2 dates; only the second March item is also the last of all.
      const isLastInGroup = place === group.length - 1;
      return {
        type: 'data_item' as const,
        key: getItemKey(data),
        data,
        isLastInGroup,
        isLastItem: isLastInGroup && index === dates.length - 1,
      };
    }),
  ]);
}

function groupItemsByDate<Item>(items: readonly Item[], getItemDate: (item: Item) => string) {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const date = getItemDate(item);
    const group = groups.get(date);
    if (group) group.push(item);
    else groups.set(date, [item]);
  }
  return groups;
}
