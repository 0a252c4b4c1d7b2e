/**
 * The code after an edit of its field. Blanks don't count: codes are copied as "123 456". A whole code that is pasted
 * over a started one replaces it.
 */
export function editCode(before: string, text: string, length: number) {
  const after = text.replace(/\s/g, '');
  const added = after.startsWith(before) ? after.slice(before.length) : '';
  return (added.length >= length ? added : after).slice(0, length);
}
