import categories from 'unicode-emoji-json/data-by-group.json';
import { Refusal } from '../refusal';
import type { Emoji } from './records';

const known = new Map(categories.flatMap(({ emojis }) => emojis.map((entry) => [entry.emoji, entry] as const)));

/** A reaction stands on everybody's phone, so nothing of it is the sender's own text. */
export function knownEmoji(character: string): Emoji {
  const entry = known.get(character);
  if (!entry) throw new Refusal('BAD_REQUEST', "That isn't an emoji you can react with.");
  return { emoji: entry.emoji, name: entry.name, slug: entry.slug };
}
