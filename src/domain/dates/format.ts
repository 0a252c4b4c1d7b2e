import { format } from 'date-fns';
import { getTimezoneAbbreviation } from './timezones';

const TOKENS: Record<string, string> = {
  dddd: 'EEEE',
  ddd: 'EEE',
  MMMM: 'MMMM',
  MMM: 'MMM',
  MM: 'MM',
  Do: 'do',
  DD: 'dd',
  D: 'd',
  YYYY: 'yyyy',
  YY: 'yy',
  HH: 'HH',
  h: 'h',
  mm: 'mm',
  A: 'a',
  a: 'aaa',
  Z: 'xxx',
};
const PIECE = /\[([^\]]+)\]|dddd|ddd|MMMM|MMM|MM|Do|DD|D|YYYY|YY|HH|h|mm|A|a|Z|z/g;

const literal = (text: string) => `'${text.replaceAll("'", "''")}'`;

/**
 * Writes a date in its own zone, in English: "ddd, MMM D [at] h:mm A" gives Fri, Mar 7 at 9:00 PM.
 * "z" is the zone's abbreviation, "Z" its offset; text in square brackets stands for itself.
 */
export const formatDate = (date: Date, pattern: string): string =>
  format(
    date,
    pattern.replace(PIECE, (piece, text?: string) => {
      if (text) return literal(text);
      return piece === 'z' ? literal(getTimezoneAbbreviation(date)) : TOKENS[piece];
    }),
  );

export const LONG_DAY_SHORT_DATE_FORMAT = 'dddd, MMM D';
export const TIME_12H_FORMAT = 'h:mmA';
