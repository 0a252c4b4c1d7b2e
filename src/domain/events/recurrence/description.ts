import { formatDate } from '../../dates/format';
import { dateInZone } from '../../dates/timezones';
import { pluralize } from '../../text';
import { DaysOfWeekValues, type EventRecurrence } from './schema';

const UNITS = { Daily: 'day', Weekly: 'week', Monthly: 'month', Annual: 'year' };

/** A text such as "Every 2 weeks on Monday and Friday for 12 events". */
export function getFormattedRecurrenceDescription(recurrence: EventRecurrence): string {
  const { every = 1, options, ending } = recurrence;
  const unit = UNITS[options.type];
  const interval = every > 1 ? `${every} ${pluralize(unit, every)}` : unit;
  const end = ending.hasEndDate
    ? `until ${formatWrittenDay(ending.endDate, 'MMM D, YYYY')}`
    : `for ${ending.nOccurrences} ${pluralize('event', ending.nOccurrences)}`;
  return [`Every ${interval}`, getDaysInWords(recurrence), end].filter(Boolean).join(' ');
}

function getDaysInWords({ options, startDate }: EventRecurrence): string {
  if (options.type === 'Daily') return '';
  if (options.type === 'Weekly') {
    const days = DaysOfWeekValues.filter((day) => options.selectedDays[day]);
    return days.length ? `on ${days.join(', ').replace(/, (\w+)$/, ' and $1')}` : '';
  }
  const isAnnual = options.type === 'Annual';
  const ofMonth = isAnnual ? ` of ${formatWrittenDay(startDate, 'MMMM')}` : '';
  const date = options.options;
  if (!date.recurOnSelectedDate)
    return date.rule ? `on the ${date.rule.toLowerCase()} ${date.dayOfWeek}${ofMonth}` : '';
  if (date.lastDayOfMonth) return `on the last day${ofMonth}`;
  return `on ${formatWrittenDay(startDate, isAnnual ? 'MMMM Do' : '[the] Do')}`;
}

/** The day as it is written in the text, whatever offset follows. */
const formatWrittenDay = (text: string, pattern: string) => formatDate(dateInZone(text.slice(0, 10), 'UTC'), pattern);
