import { dateInZone, formatDate } from '@/domain';
import type { Instant } from '../instants';

/** A day as tickets show it: with its year only when that isn't the present one. */
export function dayOf(instant: Instant, timezone: string) {
  const date = dateInZone(instant, timezone);
  const isThisYear = date.getFullYear() === dateInZone(new Date(), timezone).getFullYear();
  return formatDate(date, isThisYear ? 'ddd, MMM D' : 'ddd, MMM D, YYYY');
}
