import { type DateFilter, DateFilterMetadata } from '@/domain/dates/filters';
import { formatDate } from '@/domain/dates/format';

const SHORT_NAMES = new Map([
  ['New York City', 'NYC, NY'],
  ['Los Angeles', 'LA, CA'],
  ['Miami', 'Miami, FL'],
]);

export const dateLabel = (filter: DateFilter) =>
  filter.type === 'preset'
    ? DateFilterMetadata[filter.preset].label
    : `${formatDate(filter.from, 'MM/DD')} - ${formatDate(filter.to, 'MM/DD')}`;

export const placeLabel = (where: string) => (where === 'Near Me' ? where : `in ${SHORT_NAMES.get(where) ?? where}`);
