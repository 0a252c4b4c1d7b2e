// Optimistic updates: a write that has no answer yet is a wish, and the cache already shows it.
import {
  defaultScheduler,
  type InferDataFromTag,
  type InfiniteData,
  notifyManager,
  partialMatchKey,
  type Query,
  type QueryKey,
  replaceEqualDeep,
} from '@tanstack/react-query';
import { queryClient } from './queryClient';

/** How a cached read looks with a write. */
export type Drawing = { queryKey: QueryKey; draw: (answer: never) => unknown; blank?: unknown };

/**
 * `draw` must be idempotent, as it may get its own result: it says "saved" or "without this guest", never "one more".
 * While the cache holds no answer it gets `blank`, or isn't called.
 */
export const shownIn = <Key extends QueryKey, Answer = InferDataFromTag<unknown, Key>>(
  queryKey: Key,
  draw: (answer: Answer) => Answer,
  blank?: NoInfer<Answer>,
): Drawing => ({ queryKey, draw, blank });

/** What was pressed and has no outcome yet, oldest first. */
const openWishes = new Set<Drawing[]>();

/** The server's own answers. The cache shows them with the open wishes drawn on top, so a failure needs no rollback. */
const records = new WeakMap<Query, unknown>();

/** Writes that were done while a read was under way: its answer may be older, and lack them. */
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

/** With a further page come the earlier ones as they were shown, wishes included: the record keeps its own. */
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

/** Unchanged rows of a list keep their objects, so that only the changed ones are drawn again. */
function show(query: Query) {
  const data = replaceEqualDeep(query.state.data, drawOn(query, records.get(query), [...openWishes].flat()));
  if (data !== query.state.data) query.setState({ data });
}

const readsOf = (drawings: Drawing[]) => new Set(drawings.flatMap(({ queryKey }) => cache.findAll({ queryKey })));

/** Shows a wish. Returns the function that ends it, with what has come true; after a failure that is nothing. */
export function showWish(wish: Drawing[]) {
  openWishes.add(wish);
  // TanStack Query tells the screens by a timer, which often ends after the next frame.
  notifyManager.setScheduler(queueMicrotask);
  readsOf(wish).forEach(show);
  notifyManager.setScheduler(defaultScheduler);
  return (truth: Drawing[] = []) => {
    // Not after a sign-out, which has dropped all wishes.
    if (openWishes.delete(wish)) remember(truth, wish);
  };
}

export const forgetWishes = () => openWishes.clear();

/** Writes into the cache what is known to be true. Reads that showed the `ended` wishes are drawn anew as well. */
export function remember(truth: Drawing[], ended: Drawing[] = []) {
  for (const query of readsOf(truth)) {
    const record = drawOn(query, records.get(query), truth);
    if (record !== undefined) records.set(query, record);
    if (query.promise) missed.set(query.promise, [...(missed.get(query.promise) ?? []), ...truth]);
  }
  readsOf([...truth, ...ended]).forEach(show);
}
