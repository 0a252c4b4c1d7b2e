import { TZDate } from '@date-fns/tz';

/** The zone of an event that names none. */
export const DEFAULT_TIMEZONE = 'America/New_York';

export const timezoneMappings: Record<string, string> = {
  'Pacific/Honolulu': 'Hawaii-Aleutian Time',
  'America/Anchorage': 'Alaska Time',
  'America/Los_Angeles': 'Pacific Time (US & Canada)',
  'America/Denver': 'Mountain Time (US & Canada)',
  'America/Phoenix': 'Arizona Time',
  'America/Chicago': 'Central Time (US & Canada)',
  'America/New_York': 'Eastern Time (US & Canada)',
  'America/Detroit': 'Eastern Time (US & Canada)',
  'America/Indiana/Indianapolis': 'Indiana (East)',
  'America/St_Johns': 'Newfoundland Time',
  'America/Halifax': 'Atlantic Time (Canada)',
  'America/Winnipeg': 'Central Time (Canada)',
  'America/Vancouver': 'Pacific Time (Canada)',
  'America/Toronto': 'Eastern Time (Canada)',
  'Europe/London': 'Greenwich Mean Time',
  'Europe/Madrid': 'Central European Time',
  'Europe/Berlin': 'Central European Time',
  'Europe/Paris': 'Central European Time',
  'Europe/Moscow': 'Moscow Standard Time',
  'Asia/Tokyo': 'Japan Standard Time',
  'Asia/Shanghai': 'China Standard Time',
  'Asia/Hong_Kong': 'Hong Kong Time',
  'Asia/Singapore': 'Singapore Time',
  'Asia/Kolkata': 'India Standard Time',
  'Asia/Dubai': 'Gulf Standard Time',
  'Australia/Sydney': 'Australian Eastern Time',
  'Australia/Adelaide': 'Australian Central Time',
  'Australia/Perth': 'Australian Western Time',
  'America/Sao_Paulo': 'Brasilia Time',
  'America/Buenos_Aires': 'Argentina Time',
  'America/Santiago': 'Chile Standard Time',
  'Africa/Cairo': 'Eastern European Time',
  'Africa/Johannesburg': 'South Africa Standard Time',
  'Africa/Lagos': 'West Africa Time',
  'Asia/Jerusalem': 'Israel Standard Time',
  'Asia/Riyadh': 'Arabia Standard Time',
  'Asia/Tehran': 'Iran Standard Time',
  'Pacific/Auckland': 'New Zealand Time',
  'Pacific/Fiji': 'Fiji Time',
  'Etc/UTC': 'Coordinated Universal Time',
};

export function parseIANATimezone(timezone: string) {
  const [area, location = ''] = timezone.split('/');
  return { area, location: location.replaceAll('_', ' ') };
}

export function getTimezoneInformation(timezone: string) {
  const { area, location } = parseIANATimezone(timezone);
  return { area, location, friendlyName: timezoneMappings[timezone] ?? location, shortFriendlyName: location };
}

// Phones know some zones by their old name only, others by the new one.
const RENAMED_ZONES = [
  ['Asia/Kolkata', 'Asia/Calcutta'],
  ['Asia/Ho_Chi_Minh', 'Asia/Saigon'],
  ['Asia/Kathmandu', 'Asia/Katmandu'],
  ['Asia/Yangon', 'Asia/Rangoon'],
  ['Europe/Kyiv', 'Europe/Kiev'],
  ['America/Argentina/Buenos_Aires', 'America/Buenos_Aires'],
  ['America/Indiana/Indianapolis', 'America/Indianapolis'],
  ['America/Nuuk', 'America/Godthab'],
  ['Etc/UTC', 'UTC'],
];

const knownNames = new Map<string, string>();

/** The name by which this device knows a zone. In place of one that it doesn't know at all it takes its own. */
function getKnownZoneName(timezone: string): string {
  const known = knownNames.get(timezone);
  if (known) return known;
  const names = RENAMED_ZONES.find((pair) => pair.includes(timezone)) ?? [];
  const name = [timezone, ...names].find(isKnownZone) ?? getDeviceTimezone();
  knownNames.set(timezone, name);
  return name;
}

function isKnownZone(timezone: string): boolean {
  if (/^[+-]/.test(timezone)) return true; // an offset
  try {
    new Intl.DateTimeFormat('en-US', { timeZone: timezone });
    return true;
  } catch {
    return false;
  }
}

/**
 * The instant as a date that is read, counted and formatted in the zone; in the device's own without one. As a text
 * it carries the zone's offset: send `new Date(+date)` where others expect UTC.
 */
export function dateInZone(instant: Date | string | number, timezone?: string | null): Date {
  const date = new Date(instant);
  return timezone ? new TZDate(date.getTime(), getKnownZoneName(timezone)) : date;
}

/** Months count from 0. */
type WallClock = [year: number, month: number, day: number, hours: number, minutes: number, seconds?: number];

/** The instant at which the clocks of a zone, or else of the device, show this time. */
export const instantAtWallClock = ([year, month, day, hours, minutes, seconds = 0]: WallClock, timezone?: string) =>
  new Date(+new TZDate(year, month, day, hours, minutes, seconds, getKnownZoneName(timezone ?? getDeviceTimezone())));

/** What the clocks of a zone show, as milliseconds that know no clock change. */
export function readClock(instant: Date | string, timezone: string): number {
  const at = dateInZone(instant, timezone);
  const day = [at.getFullYear(), at.getMonth(), at.getDate()] as const;
  return Date.UTC(...day, at.getHours(), at.getMinutes(), at.getSeconds(), at.getMilliseconds());
}

/** The instant at which the clocks of a zone show what `readClock` has read. */
export function instantAtClock(clock: number, timezone: string): string {
  const shown = new Date(clock);
  const day = [shown.getUTCFullYear(), shown.getUTCMonth(), shown.getUTCDate()] as const;
  const at = instantAtWallClock([...day, shown.getUTCHours(), shown.getUTCMinutes(), shown.getUTCSeconds()], timezone);
  return new Date(+at + shown.getUTCMilliseconds()).toISOString();
}

/** Nine in the evening stays nine in the evening, but in the other zone. */
export const keepWallClock = (instant: string, fromTimezone: string, toTimezone: string): string =>
  instantAtClock(readClock(instant, fromTimezone), toTimezone);

/** What the date's own zone is called at that date, such as EST. */
export function getTimezoneAbbreviation(date: Date): string {
  const timeZone = (date as Partial<TZDate>).timeZone ?? getDeviceTimezone();
  // `tzName` of @date-fns/tz looks behind an hour, which iPhones may write in another way. Here a day comes first.
  const dayAndZone = new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'short' });
  return dayAndZone.format(+date).split(/\s/).at(-1) ?? '';
}

export const getDeviceTimezone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** How far the date's zone is from the device's clock as it stands now, not as it stands on that date. */
export function getTimezoneDifferenceFromLocal(date: Date, now: Date) {
  const offsetDiffMinutes = Math.round(now.getTimezoneOffset() - date.getTimezoneOffset());
  return { offsetDiffMinutes, isDifferentTimezone: offsetDiffMinutes !== 0 };
}
