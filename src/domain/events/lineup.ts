import { formatDate } from '../dates/format';
import { dateInZone } from '../dates/timezones';

type LineupTime = { start?: string; end?: string };

/** A performer's set time, in the device's zone when none is given. */
export function formatLineupTime(time?: LineupTime | null, timezone?: string): string | null {
  const texts = [time?.start, time?.end].flatMap((text) => (text ? formatClock(text, timezone) : []));
  return texts.join(' - ') || null;
}

function formatClock(text: string, timezone?: string): string {
  try {
    return formatDate(dateInZone(text, timezone), 'h:mm a');
  } catch (error) {
    console.error('Error formatting time:', error);
    return text;
  }
}

const MAX_LINEUP_NAMES = 10;

export function formatLineupNamesForEventPage(names: string[]): string {
  if (names.length <= 2) return names.join(' and ');
  const others = names.length - MAX_LINEUP_NAMES;
  if (others > 0) return `${names.slice(0, MAX_LINEUP_NAMES).join(', ')}, and ${others} more`;
  return `${names.slice(0, -1).join(', ')}, and ${names[names.length - 1]}`;
}
