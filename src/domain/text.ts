/** The word with its plural for a count: its own plural when one is given, else by the usual endings. */
export function pluralize(word: string, count: number, plural?: string): string {
  if (Math.abs(count) === 1) return word;
  return plural || word + (/(s|x|z|ch|sh)$/.test(word) ? 'es' : 's');
}

/** Keeps a line from breaking inside the text. */
export const forceNonBreakingSpace = (text: string): string => text.replaceAll(' ', '\u00A0');

export const capitalize = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

/** Keyboards in Arabic and Persian write digits of their own, and so does the app on such phones. */
export const withPlainDigits = (text: string) =>
  text.normalize('NFKC').replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));

// Letters that Unicode doesn't take apart into a plain one and its accent.
const WHOLE_LETTERS: Record<string, string> = { ß: 'ss', æ: 'ae', œ: 'oe', ø: 'o', ł: 'l', đ: 'd', ı: 'i' };

/** A text as searches compare it. Phones type ’ for ', a capital first and a blank last; few people type accents. */
export const plain = (text: string): string =>
  text
    .replace(/[‘’ʼ´`]/g, "'")
    .toLowerCase()
    .normalize('NFKD')
    .replace(/\p{M}/gu, '')
    .replace(/[ßæœøłđı]/g, (letter) => WHOLE_LETTERS[letter])
    .trim()
    .replace(/^[@#]\s*/, '');

/** Whether each word that was searched for stands somewhere in the text. */
export function hasEveryWord(text: string, search: string): boolean {
  const searched = plain(text);
  return plain(search)
    .split(/\s+/)
    .every((word) => searched.includes(word));
}

/** Whether a phone number was searched for. People space it in many ways, and leave out its country. */
export const holdsNumber = (phone = '', search = '') =>
  !!phone && /^[\d\s()+./-]+$/.test(search) && phone.includes(search.replace(/\D/g, '').replace(/^0+/, ''));
