import { getDefaultCalendarSync, requestCalendarPermissions } from 'expo-calendar';
import { Linking, Platform } from 'react-native';
import { buildCalendarTemplateUrl, type CalendarEntry } from '@/domain/links/calendars';

/** "opened": the person saves the entry on the page that has opened. */
export type CalendarOutcome = 'saved' | 'refused' | 'opened';

export async function saveToCalendar(entry: CalendarEntry): Promise<CalendarOutcome> {
  // Android has no calendar that new entries go to by themselves.
  if (Platform.OS === 'android') {
    await Linking.openURL(buildCalendarTemplateUrl(entry));
    return 'opened';
  }
  const { granted } = await requestCalendarPermissions(true); // to write only
  if (!granted) return 'refused';
  const calendar = getDefaultCalendarSync();
  if (!calendar) throw new Error('No default calendar found');
  const { title, startDate, endDate, timeZone, location } = entry;
  await calendar.createEvent({ title, startDate, endDate, timeZone, endTimeZone: timeZone, location });
  return 'saved';
}
