/*
 * Checks the order of the rows and the flags on them, with the days going forwards and backwards.
 */
import { transformToTimelineItems } from './transformToTimelineItems';

/**
 * On 7 March b stands before a, so a sort of the items themselves would show up in either
 * direction.
 */
const parties = ['2026-03-07 b', '2026-01-02 z', '2026-03-07 a'];

/**
 * Leaves of each row its key and the names of the flags that are true. A flag that is wrongly true
 * therefore breaks the comparison as well.
 */
const timeline = (reverseChronological?: boolean) =>
  transformToTimelineItems(parties, {
    getItemDate: (party) => party.slice(0, 10),
    getItemKey: (party) => party,
    reverseChronological,
  }).map((row) => ({
    [row.key]: Object.entries(row).flatMap(([name, value]) => (value === true ? [name] : [])),
  }));

test('days come in order or in reverse; what happens on one day keeps its order', () => {
  expect(timeline()).toEqual([
    { 'header-2026-01-02': ['isFirst'] },
    { '2026-01-02 z': ['isLastInGroup'] },
    { 'header-2026-03-07': [] },
    { '2026-03-07 b': [] },
    { '2026-03-07 a': ['isLastInGroup', 'isLastItem'] },
  ]);
  expect(timeline(true)).toEqual([
    { 'header-2026-03-07': ['isFirst'] },
    { '2026-03-07 b': [] },
    { '2026-03-07 a': ['isLastInGroup'] },
    { 'header-2026-01-02': [] },
    { '2026-01-02 z': ['isLastInGroup', 'isLastItem'] },
  ]);
});
