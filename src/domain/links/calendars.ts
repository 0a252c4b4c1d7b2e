import { formatDate } from '../dates/format';
import { dateInZone } from '../dates/timezones';

export type CalendarEntry = {
  title: string;
  startDate: Date | string;
  endDate: Date | string;
  /** The event's zone: the entry's hours are written in it, wherever the phone is. */
  timeZone: string;
  location: string;
};

const TEMPLATE_PAGE = 'https://calendar.google.com/calendar/render';

/** A page that offers to save the entry in the reader's web calendar. */
export function buildCalendarTemplateUrl({ title, startDate, endDate, timeZone, location }: CalendarEntry): string {
  const [start, end] = [startDate, endDate].map((date) => formatDate(dateInZone(date, timeZone), 'YYYYMMDD[T]HHmmss'));
  const query = { action: 'TEMPLATE', text: title, dates: `${start}/${end}`, ctz: timeZone, location };
  return `${TEMPLATE_PAGE}?${Object.entries(query)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&')}`;
}
