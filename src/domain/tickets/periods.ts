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
 * A time that was set beside an event's old start, beside its new one; the same goes for ends. It keeps its time of day,
 * and its day too if that is the new one, or lies nearer to it and `canStay`: both may have moved the event there.
 */
export function moveTime(time: string, from: EventTimes, to: EventTimes, canStay = true): string {
  if (!from.timezone || !to.timezone) return time;
  const clock = readClock(time, from.timezone);
  const daysFrom = ({ startUtc, timezone }: EventTimes) =>
    startUtc && timezone ? Math.abs(countDays(clock, readClock(startUtc, timezone))) : Number.POSITIVE_INFINITY;
  const isThere = !daysFrom(to) || (canStay && daysFrom(to) < daysFrom(from));
  const days = isThere ? 0 : countDaysMoved(from, to);
  // Read and set again, a time in the hour that comes twice would be the first of the two.
  if (!days && from.timezone === to.timezone) return time;
  return instantAtClock(clock + days * DAY_MS, to.timezone);
}

export const isReversed = (start: Instant, end: Instant) => !!start && !!end && Date.parse(start) > Date.parse(end);

/** A period that would end before it begins keeps its length, and goes as many hours as the event. */
function inOrder(moved: Instant[], [start, end]: Instant[], from: EventTimes, to: EventTimes): Instant[] {
  if (!start || !end || !isReversed(moved[0], moved[1])) return moved;
  const by = from.startUtc && to.startUtc ? Date.parse(to.startUtc) - Date.parse(from.startUtc) : 0;
  return [start, end].map((instant) => new Date(Date.parse(instant) + by).toISOString());
}

/**
 * The ticket as another date sells it: with its periods as far from the event's new times as they were from the old
 * ones. What begins or ends with the event goes on doing so; everything else keeps its time of day.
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
  const movePeriod = (...period: Instant[]) => inOrder(period.map(move), period, from, to);
  const { validity } = ticket;
  const [onSaleUtc, endSaleUtc] = movePeriod(ticket.onSaleUtc, ticket.endSaleUtc);
  const [validAfter, validBefore] = movePeriod(validity?.validAfter, validity?.validBefore);
  const periods: Periods = {
    ...(onSaleUtc && { onSaleUtc }),
    ...(endSaleUtc && { endSaleUtc }),
    ...(validity && { validity: { validAfter, validBefore } }),
  };
  return { ...ticket, ...periods };
}

/** Sales that begin or end so shortly before an event are counted from its night, and earlier ones from the calendar. */
const NIGHT_SALE_MS = 2 * DAY_MS;

/** How long before an event something happens, by the clocks there. */
function timeBefore(instant: Instant, { startUtc, timezone }: EventTimes) {
  if (!instant || !startUtc) return Number.POSITIVE_INFINITY;
  const read = (time: string) => (timezone ? readClock(time, timezone) : Date.parse(time));
  return read(startUtc) - read(instant);
}

/**
 * So an early bird lies while its event has a wrong date. What ends sooner may belong to a night that was longer, and a
 * sale that stops costs more than a discount that runs on.
 */
const isLongAfter = (instant: Instant, event: EventTimes) =>
  timeBefore(instant, event) < 0 && timeBefore(instant, { ...event, startUtc: event.endUtc }) < -NIGHT_SALE_MS;

/**
 * The ticket of an event that is moved. Its validity goes along, but of its sale only what is counted from the night:
 * a date on the calendar stays. A start that would come too shortly before the new night goes along after all. An end
 * needn't: no sale outlasts its event. With `now`, a sale that has begun goes on.
 */
export function moveWithEvent<Ticket extends Periods>(
  ticket: Ticket,
  from: EventTimes,
  to: EventTimes,
  now = 0,
): Ticket {
  const { onSaleUtc: start, endSaleUtc: end } = ticket;
  const moved = movePeriods(ticket, from, to);
  const startStays =
    !start ||
    Date.parse(start) <= now ||
    (timeBefore(start, from) > NIGHT_SALE_MS && timeBefore(start, to) >= NIGHT_SALE_MS);
  const endStays = timeBefore(end, from) > NIGHT_SALE_MS || isLongAfter(end, from);
  const sale = [startStays ? start : moved.onSaleUtc, endStays ? end : moved.endSaleUtc];
  const [onSaleUtc, endSaleUtc] = inOrder(sale, [start, end], from, to);
  return { ...moved, ...(onSaleUtc && { onSaleUtc }), ...(endSaleUtc && { endSaleUtc }) };
}
