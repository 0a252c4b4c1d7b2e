/*
 * Filters the emoji table once, when the module loads, and cuts what a search leaves of it into
 * rows of up to seven. Groups left without an emoji are dropped, so a query that matches nothing
 * gives no groups and no rows.
 */
import categories from 'unicode-emoji-json/data-by-group.json';
import { hasEveryWord } from '@/domain/text';
import type { EmojiChoice } from '../FeedItem';

/** Many phones would draw an empty box for an emoji of a newer version. */
const MAX_UNICODE_VERSION = 15;
export const EMOJI_PER_ROW = 7;

type EmojiGroup = { name: string; slug: string; emojis: (EmojiChoice & { unicode_version: string })[] };
export type EmojiRow = { rowId: string; emojis: EmojiChoice[] };

const keeping = (groups: EmojiGroup[], isKept: (emoji: EmojiGroup['emojis'][number]) => boolean) =>
  groups.map((group) => ({ ...group, emojis: group.emojis.filter(isKept) })).filter(({ emojis }) => emojis.length > 0);

/**
 * The comparison is negated so that an emoji whose version doesn't parse is kept: `NaN > 15` is
 * false.
 */
const processed = keeping(categories, (emoji) => !(Number.parseFloat(emoji.unicode_version) > MAX_UNICODE_VERSION));

export function getFilteredEmojisGroupedByCategory(query: string) {
  if (!query.trim()) return processed;
  return keeping(processed, ({ name }) => hasEveryWord(name, query));
}

/** Each category begins a row of its own. */
export const toRows = (groups: EmojiGroup[]): EmojiRow[] =>
  groups.flatMap(({ emojis }, group) =>
    Array.from({ length: Math.ceil(emojis.length / EMOJI_PER_ROW) }, (_, row) => ({
      rowId: `category-${group}-row-${row}`,
      emojis: emojis.slice(row * EMOJI_PER_ROW, (row + 1) * EMOJI_PER_ROW),
    })),
  );
