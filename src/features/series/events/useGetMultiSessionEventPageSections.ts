import { isPast, isThisYear } from 'date-fns';
import { formatDate } from '@/domain/dates/format';
import type { MultiSessionChildEvent } from '@/features/event-data/useGetMultiSessionEvent';

type Dated = Pick<MultiSessionChildEvent, 'startUtc' | 'endUtc'>;

type MultiSessionEventPageSection<Event extends Dated> = { title: string; key: string; index: number; data: Event[] };

const eventIsPast = ({ endUtc }: Dated) => isPast(endUtc);

function getEventDateBucket(event: Dated): string {
  if (eventIsPast(event)) return 'Past Events';
  const start = new Date(event.startUtc);
  return formatDate(start, isThisYear(start) ? 'MMMM' : 'MMMM YYYY');
}

function bucketEventsByMonth<Event extends Dated>(events: Event[]) {
  const ordered = [...events].sort(
    (a, b) => Number(eventIsPast(a)) - Number(eventIsPast(b)) || Date.parse(a.endUtc) - Date.parse(b.endUtc),
  );
  const buckets = new Map<string, Event[]>();
  for (const event of ordered) {
    const title = getEventDateBucket(event);
    buckets.set(title, [...(buckets.get(title) ?? []), event]);
  }
  return buckets;
}

const getSectionsFromBuckets = <Event extends Dated>(buckets: Map<string, Event[]>) =>
  [...buckets].map(([title, data], index): MultiSessionEventPageSection<Event> => ({ title, key: title, index, data }));

/** The events of a series by the month in which they start. What is over comes last, in one section. */
export const useGetMultiSessionEventPageSections = <Event extends Dated>({ data }: { data?: { events: Event[] } }) =>
  getSectionsFromBuckets(bucketEventsByMonth(data?.events ?? []));
