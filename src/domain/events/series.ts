import { isBefore } from 'date-fns';
import { EventStatus } from './eventConstants';

type SeriesSummary = { id: string; name?: string | null; total?: number | null };
type EventOfGroup = { multiSessionEvent?: SeriesSummary | null };

type EventItem<Event> = Event & { isMultiSessionGroup: false };
type SeriesItem<Event> = { isMultiSessionGroup: true; multiSessionEvent: SeriesSummary; events: Event[] };

/** Folds the events of each series into one item, which stands where the first of them stood. */
export function groupEventsByMultiSessionEvent<Event extends EventOfGroup>(
  events: Event[],
): (EventItem<Event> | SeriesItem<Event>)[] {
  const seriesById = new Map<string, SeriesItem<Event>>();
  return events.flatMap((event): (EventItem<Event> | SeriesItem<Event>)[] => {
    const { multiSessionEvent } = event;
    if (!multiSessionEvent) return [{ ...event, isMultiSessionGroup: false }];
    const known = seriesById.get(multiSessionEvent.id);
    if (known) {
      known.events.push(event);
      return [];
    }
    const series: SeriesItem<Event> = { isMultiSessionGroup: true, multiSessionEvent, events: [event] };
    seriesById.set(multiSessionEvent.id, series);
    return [series];
  });
}

const PUBLIC: string[] = [EventStatus.Live, EventStatus.Ended];

/**
 * Whether everybody can open the page of a series. That of a draft is for its organizers, also if a date is live. A
 * card that tells no status is for everybody.
 */
export const isPublicSeries = <Series extends { status?: string }>(series?: Series | null): series is Series =>
  !!series && (!series.status || PUBLIC.includes(series.status));

/** A series without events has not begun, so it isn't over. */
export const isMultiSessionEventOver = ({ events }: { events: { endUtc: string | Date }[] }, now: Date): boolean =>
  events.length > 0 && events.every(({ endUtc }) => isBefore(endUtc, now));
