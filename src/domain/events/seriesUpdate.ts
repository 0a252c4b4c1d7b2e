import { z } from 'zod';

/** The reach of an edit of one event of a series. */
export const MultisessionBulkUpdateOptionZodSchema = z.enum(['just-this', 'this-and-all-future']);
export type MultisessionBulkUpdateOption = z.output<typeof MultisessionBulkUpdateOptionZodSchema>;

/** What an edit of one event may carry to the later events of its series. */
export const MultisessionChildEventBulkUpdateableFields = new Set([
  'name',
  'description',
  'shortDescription',
  'flyer',
  'timezone',
  'venue',
  'location',
  'recurrence',
  'applyTo',
  'lightmode',
  'youtubeLink',
  'guestlistEnabled',
  'passwordProtected',
  'password',
  'accentColor',
  'displayGroupName',
  'displayGroupImage',
  'eventTitleFont',
  'displayEndTime',
  'displayOnThirdPartySites',
  'isLocationHiddenUntilEventDate',
  'enableEventActivity',
  'activityFeedDisableInteractivity',
  'attendanceDisplayDisabled',
  'song',
  'startUtc',
  'endUtc',
  'tickets',
  'applyAccentColorToBackground',
]);

export const mseBulkUpdateFriendlyFieldNames: Record<string, string> = {
  name: 'Name',
  flyer: 'Flyer',
  description: 'Description',
  shortDescription: 'Short Description',
  timezone: 'Timezone',
  venue: 'Venue',
  location: 'Location',
  guestlistEnabled: 'Guestlist',
  attendanceDisplayDisabled: 'Attendance Display',
  isLocationHiddenUntilEventDate: 'Location Hidden Until Event Date',
  displayGroupName: 'Display Group Name',
  displayGroupImage: 'Display Group Image',
  displayOnThirdPartySites: 'Show on Explore',
  lightmode: 'Lightmode',
  recurrence: 'Recurrence',
  password: 'Password',
  passwordProtected: 'Password Protected',
  passwordEnabled: 'Password Protected',
  displayEndTime: 'Display End Time',
  accentColor: 'Accent Color',
  eventTitleFont: 'Event Title Font',
  youtubeLink: 'Youtube Link',
  applyTo: 'Apply To',
  song: 'Song',
  enableEventActivity: 'Event Activity',
  activityFeedDisableInteractivity: 'Event Activity Feed Updates Only Mode',
  startUtc: 'Start Time',
  endUtc: 'End Time',
  tickets: 'Tickets',
  applyAccentColorToBackground: 'Apply Accent Color to Background',
};

export const MultisessionChildEventBulkUpdateableDateFields = ['startUtc', 'endUtc', 'start', 'end'] as const;
/** Each start with its end, and each end with its start. */
export const MultisessionChildEventBulkUpdateableStartDateReferences = { startUtc: 'endUtc', start: 'end' } as const;
export const MultisessionChildEventBulkUpdateableEndDateReferences = { endUtc: 'startUtc', end: 'start' } as const;

export const EventBulkUpdateableFields = [
  'name',
  'description',
  'shortDescription',
  'flyer',
  'timezone',
  'venue',
  'location',
  'recurrence',
  'lightmode',
  'youtubeLink',
  'guestlistEnabled',
  'passwordProtected',
  'passwordEnabled',
  'password',
  'accentColor',
  'displayGroupName',
  'displayGroupImage',
  'eventTitleFont',
  'displayEndTime',
  'displayOnThirdPartySites',
  'isLocationHiddenUntilEventDate',
  'activityEnabled',
  'activityFeedDisableInteractivity',
  'attendanceDisplayDisabled',
  'song',
  'startUtc',
  'endUtc',
  'start',
  'end',
  'tickets',
  'applyAccentColorToBackground',
] as const;

export const EventSingleEventUpdateableFields = [
  ...EventBulkUpdateableFields,
  'performanceCategory',
  'parentCategory',
  'subCategory',
  'lineup',
  'status',
] as const;
