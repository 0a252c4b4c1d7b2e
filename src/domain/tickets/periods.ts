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

export const isReversed = (start: Instant, end: Instant) => !!start && !!end && Date.parse(start) > Date.parse(end);

const isOver = (instant: Instant, { endUtc }: EventTimes) =>
  !!instant && !!endUtc && Date.parse(instant) >= Date.parse(endUtc);

/** What begins or ends with the event goes on doing so; everything else keeps its time of day. */
function moveInstant(instant: Instant, from: EventTimes, to: EventTimes, days: number): Instant {
  if (!instant) return instant;
  if (to.startUtc && isSame(instant, from.startUtc)) return to.startUtc;
  if (to.endUtc && isSame(instant, from.endUtc)) return to.endUtc;
  if (!from.timezone || !to.timezone || (!days && from.timezone === to.timezone)) return instant;
  return instantAtClock(readClock(instant, from.timezone) + days * DAY_MS, to.timezone);
}

/**
 * Hours after the event's start go along with it if it would begin only after they end. A whole period goes along if it
 * would end before it begins, or begin only after the event.
 */
function movePeriod(period: Instant[], from: EventTimes, to: EventTimes): Instant[] {
  const days = countDaysMoved(from, to);
  const by = from.startUtc && to.startUtc ? Date.parse(to.startUtc) - Date.parse(from.startUtc) : 0;
  const goAlong = (instant: Instant) => instant && new Date(Date.parse(instant) + by).toISOString();
  const onTheClock = period.map((instant) => moveInstant(instant, from, to, days));
  const wasAfterStart = (instant: Instant) => isReversed(instant, from.startUtc);
  const endsFirst = wasAfterStart(period[1]) && !isReversed(onTheClock[1], to.startUtc);
  const moved = period.map((instant, i) => (endsFirst && wasAfterStart(instant) ? goAlong(instant) : onTheClock[i]));
  const comesTooLate = isOver(moved[0], to) && !isOver(period[0], from);
  return isReversed(moved[0], moved[1]) || comesTooLate ? period.map(goAlong) : moved;
}

/** The ticket as another date sells it: with its periods as many days from the event's new times as from the old ones. */
export function movePeriods<Ticket extends Periods>(ticket: Ticket, from: EventTimes, to: EventTimes): Ticket {
  const { validity } = ticket;
  const [onSaleUtc, endSaleUtc] = movePeriod([ticket.onSaleUtc, ticket.endSaleUtc], from, to);
  const [validAfter, validBefore] = movePeriod([validity?.validAfter, validity?.validBefore], from, to);
  const periods: Periods = {
    ...(onSaleUtc && { onSaleUtc }),
    ...(endSaleUtc && { endSaleUtc }),
    ...(validity && { validity: { validAfter, validBefore } }),
  };
  return { ...ticket, ...periods };
}

/**
 * The ticket of an event that is moved. Its validity goes along. The dates of its sale stay as they were typed, unless
 * they are the event's own, or the sale would begin only after the event.
 */
export function moveWithEvent<Ticket extends Periods>(ticket: Ticket, from: EventTimes, to: EventTimes): Ticket {
  const moved = movePeriods(ticket, from, to);
  const sale = [ticket.onSaleUtc, ticket.endSaleUtc];
  const kept = sale.map((instant) => moveInstant(instant, from, to, 0));
  if (isOver(kept[0], to)) return moved;
  const [onSaleUtc, endSaleUtc] = isReversed(kept[0], kept[1]) ? sale : kept;
  return { ...moved, ...(onSaleUtc && { onSaleUtc }), ...(endSaleUtc && { endSaleUtc }) };
}
