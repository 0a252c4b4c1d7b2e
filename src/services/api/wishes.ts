import {
  type InferDataFromTag,
  type InfiniteData,
  partialMatchKey,
  type Query,
  type QueryKey,
  replaceEqualDeep,
} from '@tanstack/react-query';
import { queryClient } from './queryClient';

/** How a write looks in the answers to a read. */
export type Drawing = { queryKey: QueryKey; draw: (answer: never) => unknown; blank?: unknown };

/**
 * `draw` may get what it has drawn before: it says "saved" or "without this guest", and never "one more". Where no
 * answer is held yet it draws on `blank`, or not at all.
 */
export const shownIn = <Key extends QueryKey, Answer = InferDataFromTag<unknown, Key>>(
  queryKey: Key,
  draw: (answer: Answer) => Answer,
  blank?: NoInfer<Answer>,
): Drawing => ({ queryKey, draw, blank });

/** What was pressed and has no outcome yet, oldest first. */
const openWishes = new Set<Drawing[]>();

/** What the server has told. The cache shows it with the open wishes drawn on top, so that nothing is ever put back. */
const records = new WeakMap<Query, unknown>();

/** What came true while a read was under way, whose answer may be older. */
const missed = new WeakMap<Promise<unknown>, Drawing[]>();

const cache = queryClient.getQueryCache();

// In the app this module first runs with the first write, when screens have long had their answers.
for (const query of cache.getAll()) records.set(query, query.state.data);
cache.subscribe((event) => {
  if (event.type !== 'updated') return;
  const { query, action } = event;
  if (query.state.data === undefined) records.delete(query);
  else if (action.type === 'success') {
    records.set(query, action.manual ? query.state.data : recordFrom(query));
    show(query);
  }
});

/** A further page brings the earlier ones as they were shown when it was asked for. */
function recordFrom(query: Query) {
  const { data, fetchMeta } = query.state;
  const known = fetchMeta?.fetchMore && (records.get(query) as InfiniteData<unknown> | undefined);
  const told = data as InfiniteData<unknown>;
  const record = known ? { ...told, pages: [...known.pages, ...told.pages.slice(known.pages.length)] } : data;
  return drawOn(query, record, missed.get(query.promise as Promise<unknown>) ?? []);
}

const drawOn = (query: Query, record: unknown, drawings: Drawing[]) =>
  drawings.reduce((answer, { queryKey, draw, blank }) => {
    const canvas = answer === undefined ? blank : answer;
    return canvas !== undefined && partialMatchKey(query.queryKey, queryKey) ? draw(canvas as never) : answer;
  }, record);

/** What stays as it was keeps its objects, so that of a list only those rows are drawn again that have changed. */
function show(query: Query) {
  const data = replaceEqualDeep(query.state.data, drawOn(query, records.get(query), [...openWishes].flat()));
  if (data !== query.state.data) query.setState({ data });
}

const readsOf = (drawings: Drawing[]) => new Set(drawings.flatMap(({ queryKey }) => cache.findAll({ queryKey })));

/** Shows a wish ahead of its outcome. To be called again with what has come true, which after a failure is nothing. */
export function showWish(wish: Drawing[]) {
  openWishes.add(wish);
  readsOf(wish).forEach(show);
  return (truth: Drawing[] = []) => {
    // Whoever has signed out took it along.
    if (openWishes.delete(wish)) remember(truth, wish);
  };
}

export const forgetWishes = () => openWishes.clear();

/** Writes what is known to be true into the held answers. Those that showed `ended` wishes are drawn anew as well. */
export function remember(truth: Drawing[], ended: Drawing[] = []) {
  for (const query of readsOf(truth)) {
    const record = drawOn(query, records.get(query), truth);
    if (record !== undefined) records.set(query, record);
    if (query.promise) missed.set(query.promise, [...(missed.get(query.promise) ?? []), ...truth]);
  }
  readsOf([...truth, ...ended]).forEach(show);
}
