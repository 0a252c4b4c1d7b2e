import { readCode } from '@/domain/secrets';

/** The code after an edit of its field. A whole code that is pasted over a started one replaces it. */
export function editCode(before: string, text: string, length: number) {
  const after = readCode(text);
  const added = after.startsWith(before) ? after.slice(before.length) : '';
  return (added.length >= length ? added : after).slice(0, length);
}
