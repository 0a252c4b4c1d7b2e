import { withPlainDigits } from './text';

// What some people are told, and type on keyboards of many kinds.

/** A code as it was sent. People and phones space it. */
export const readCode = (text: string) => withPlainDigits(text).replace(/\s/g, '');

/** The password of an event or a ticket as everybody types it: phones add a blank at its end, and iPhones write ’ for '. */
export const readPassword = (text: string) => text.normalize('NFKC').replace(/[‘’]/g, "'").replace(/[“”]/g, '"').trim();

export const isSamePassword = (typed: string | undefined, password: string) =>
  !!typed && readPassword(typed) === readPassword(password);
