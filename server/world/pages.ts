import { z } from 'zod';
import type { Id } from './ids';

/** Compared number by number; the lowest comes first. */
export type Rank = number[];
type Place = { rank: Rank; id: Id };
export type Paging = { cursor?: string | null; limit: number };

/** A cursor holds the rank and the id of the last row: no row comes twice when others move up between two pages. */
export const cursorInput = z
  .string()
  .regex(/^-?\d+(,-?\d+)*:[0-9a-f]{24}$/, 'Not a valid cursor')
  .nullish();

function compare(a: Place, b: Place) {
  const index = a.rank.findIndex((step, at) => step !== b.rank[at]);
  return index < 0 ? a.id.localeCompare(b.id) : a.rank[index] - b.rank[index];
}

const placed = <Item extends { _id: Id }>(items: Item[], rankOf: (item: Item) => Rank) =>
  items.map((item) => ({ item, id: item._id, rank: rankOf(item) })).sort(compare);

export const ranked = <Item extends { _id: Id }>(items: Item[], rankOf: (item: Item) => Rank) =>
  placed(items, rankOf).map(({ item }) => item);

export function pageOf<Item extends { _id: Id }>(
  items: Item[],
  { cursor, limit }: Paging,
  rankOf: (item: Item) => Rank,
) {
  const [rank, id] = cursor?.split(':') ?? [];
  const after = cursor && { rank: rank.split(',').map(Number), id };
  const rest = placed(items, rankOf).filter((place) => !after || compare(place, after) > 0);
  const last = rest.length > limit ? rest[limit - 1] : undefined;
  return { items: rest.slice(0, limit).map(({ item }) => item), nextCursor: last && `${last.rank}:${last.id}` };
}
