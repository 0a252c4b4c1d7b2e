import { isPast, isThisYear } from 'date-fns';
import { formatDate } from '@/domain';
import type { MultiSessionChildEvent } from '../useGetMultiSessionEvent';

type Dated = Pick<MultiSessionChildEvent, 'startUtc' | 'endUtc'>;

type MultiSessionEventPageSection<Event extends Dated> = { title: string; key: string; index: number; data: Event[] };

function getEventDateBucket({ startUtc, endUtc }: Dated): string {
  if (isPast(endUtc)) return 'Past Events';
  const start = new Date(startUtc);
  return formatDate(start, isThisYear(start) ? 'MMMM' : 'MMMM YYYY');
}

/** The events of a series by the month in which they start. What is over comes last, in one section. */
export function getMultiSessionEventPageSections<Event extends Dated>(events: Event[]) {
  const ordered = [...events].sort(
    (a, b) => Number(isPast(a.endUtc)) - Number(isPast(b.endUtc)) || Date.parse(a.endUtc) - Date.parse(b.endUtc),
  );
  const sections = new Map<string, MultiSessionEventPageSection<Event>>();
  for (const event of ordered) {
    const title = getEventDateBucket(event);
    const section = sections.get(title) ?? { title, key: title, index: sections.size, data: [] };
    section.data.push(event);
    sections.set(title, section);
  }
  return [...sections.values()];
}
