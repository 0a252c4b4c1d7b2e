/** The word with its plural for a count: its own plural when one is given, else by the usual endings. */
export function pluralize(word: string, count: number, plural?: string): string {
  if (Math.abs(count) === 1) return word;
  return plural || word + (/(s|x|z|ch|sh)$/.test(word) ? 'es' : 's');
}

/** Keeps a line from breaking inside the text. */
export const forceNonBreakingSpace = (text: string): string => text.replaceAll(' ', '\u00A0');

export const capitalize = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);
