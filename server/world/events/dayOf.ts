import { dateInZone, formatDate } from '@/domain';
import type { Instant } from '../instants';

/** As tickets show it: with the year only when that is another one. */
export function dayOf(instant: Instant, timezone: string) {
  const date = dateInZone(instant, timezone);
  const isThisYear = date.getFullYear() === dateInZone(new Date(), timezone).getFullYear();
  return formatDate(date, isThisYear ? 'ddd, MMM D' : 'ddd, MMM D, YYYY');
}
