import { instantAtClock, readClock } from '../dates/timezones';
import { DAY_MS, HOUR_MS } from '../units';

export interface EventTimes {
  startUtc?: string | null;
  endUtc?: string | null;
  timezone?: string | null;
}

type Instant = string | null | undefined;

interface Periods {
  onSaleUtc?: Instant;
  endSaleUtc?: Instant;
  validity?: { validAfter?: Instant; validBefore?: Instant } | null;
}

export const hasPeriod = ({ onSaleUtc, endSaleUtc, validity }: Periods) =>
  !!(onSaleUtc || endSaleUtc || validity?.validAfter || validity?.validBefore);

const isSame = (one: Instant, other: Instant) => !!one && !!other && Date.parse(one) === Date.parse(other);

/**
 * How many days lie between two events, by what `readClock` has read. The small hours belong to the evening before: from
 * 9 PM to 1 AM it is the same night, as from 9 AM to 9 PM the same day.
 */
export function countDays(from: number, to: number) {
  const days = Math.floor(to / DAY_MS) - Math.floor(from / DAY_MS);
  return days + Math.trunc((to - from - days * DAY_MS) / (17 * HOUR_MS));
}

/** By how many days an event moves. One that only begins some hours later stays where it is. */
export const countDaysMoved = (from: EventTimes, to: EventTimes) =>
  from.startUtc && to.startUtc && from.timezone && to.timezone
    ? countDays(readClock(from.startUtc, from.timezone), readClock(to.startUtc, to.timezone))
    : 0;

/**
 * The ticket with its periods as far from the event's new times as they were from the old ones. What begins or ends
 * with the event goes on doing so; everything else keeps its time of day.
 */
export function movePeriods<Ticket extends Periods>(ticket: Ticket, from: EventTimes, to: EventTimes): Ticket {
  const days = countDaysMoved(from, to);
  const zones = from.timezone && to.timezone ? { from: from.timezone, to: to.timezone } : undefined;
  const move = (instant: Instant): Instant => {
    if (!instant) return instant;
    if (to.startUtc && isSame(instant, from.startUtc)) return to.startUtc;
    if (to.endUtc && isSame(instant, from.endUtc)) return to.endUtc;
    if (!zones || (!days && zones.from === zones.to)) return instant;
    return instantAtClock(readClock(instant, zones.from) + days * DAY_MS, zones.to);
  };
  const { onSaleUtc, endSaleUtc, validity } = ticket;
  const periods: Periods = {
    ...(onSaleUtc && { onSaleUtc: move(onSaleUtc) }),
    ...(endSaleUtc && { endSaleUtc: move(endSaleUtc) }),
    ...(validity && {
      validity: { validAfter: move(validity.validAfter), validBefore: move(validity.validBefore) },
    }),
  };
  return { ...ticket, ...periods };
}
