import { isBefore } from 'date-fns';
import { formatDate } from '@/domain/dates/format';
import { dateInZone } from '@/domain/dates/timezones';
import type { MultiSessionChildEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useNow } from '@/platform/device/useNow';

type Dated = Pick<MultiSessionChildEvent, 'startUtc' | 'endUtc' | 'timezone'>;

type MultiSessionEventPageSection<Event extends Dated> = { title: string; key: string; index: number; data: Event[] };

const eventIsPast = ({ endUtc }: Dated, now: Date) => isBefore(endUtc, now);

function getEventDateBucket(event: Dated, now: Date): string {
  if (eventIsPast(event, now)) return 'Past Events';
  const start = dateInZone(event.startUtc, event.timezone);
  return formatDate(start, start.getFullYear() === now.getFullYear() ? 'MMMM' : 'MMMM YYYY');
}

function bucketEventsByMonth<Event extends Dated>(events: Event[], now: Date) {
  const ordered = [...events].sort(
    (a, b) => Number(eventIsPast(a, now)) - Number(eventIsPast(b, now)) || Date.parse(a.endUtc) - Date.parse(b.endUtc),
  );
  const buckets = new Map<string, Event[]>();
  for (const event of ordered) {
    const title = getEventDateBucket(event, now);
    buckets.set(title, [...(buckets.get(title) ?? []), event]);
  }
  return buckets;
}

const getSectionsFromBuckets = <Event extends Dated>(buckets: Map<string, Event[]>) =>
  [...buckets].map(([title, data], index): MultiSessionEventPageSection<Event> => ({ title, key: title, index, data }));

/** The events of a series by the month in which they start. What is over comes last, in one section. */
export const useGetMultiSessionEventPageSections = <Event extends Dated>({ data }: { data?: { events: Event[] } }) =>
  getSectionsFromBuckets(bucketEventsByMonth(data?.events ?? [], useNow()));
