import { format } from 'date-fns';
import { getTimezoneAbbreviation } from './timezones';

const TOKENS: Record<string, string> = {
  dddd: 'EEEE',
  ddd: 'EEE',
  MMMM: 'MMMM',
  MMM: 'MMM',
  MM: 'MM',
  M: 'M',
  Do: 'do',
  DD: 'dd',
  D: 'd',
  YYYY: 'yyyy',
  YY: 'yy',
  HH: 'HH',
  hh: 'hh',
  h: 'h',
  mm: 'mm',
  ss: 'ss',
  A: 'a',
  a: 'aaa',
  Z: 'xxx',
};
const PIECE = /\[([^\]]+)\]|dddd|ddd|MMMM|MMM|MM|M|Do|DD|D|YYYY|YY|HH|hh|h|mm|ss|[A-Za-z]/g;

const literal = (text: string) => `'${text.replaceAll("'", "''")}'`;

/**
 * Writes a date in its own zone, in English: "ddd, MMM D [at] h:mm A" gives Fri, Mar 7 at 9:00 PM.
 * "z" is the zone's abbreviation, "Z" its offset; whatever is no piece, or stands in
 * square brackets, is written as it is.
 */
export const formatDate = (date: Date, pattern: string): string =>
  format(
    date,
    pattern.replace(PIECE, (piece, text?: string) => {
      if (text) return literal(text);
      return TOKENS[piece] ?? literal(piece === 'z' ? getTimezoneAbbreviation(date) : piece);
    }),
  );

export const LONG_DAY_SHORT_DATE_FORMAT = 'dddd, MMM D';
export const TIME_12H_FORMAT = 'h:mmA';
