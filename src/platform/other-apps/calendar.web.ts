import { Linking } from 'react-native';
import { buildCalendarTemplateUrl, type CalendarEntry } from '@/domain/links/calendars';
import type { CalendarOutcome } from './calendar';

export async function saveToCalendar(entry: CalendarEntry): Promise<CalendarOutcome> {
  await Linking.openURL(buildCalendarTemplateUrl(entry));
  return 'opened';
}
