import type { RouterOutputs } from '@/services/api/trpc';
import type { PreRenderedEventDetailsInput } from '@/shell/navigation/params/event/preRenderedEventDetails';

/** An event as a card, in every list. */
export type EventSummary = RouterOutputs['events']['getLikedEvents']['events'][number];

/** Some feeds name the organizer's currency in place of the event's. */
export const currencyOf = ({ currency, groupCurrency }: EventSummary) => currency ?? groupCurrency;

/** What the event's page draws until its own record has come. */
export const previewOf = (event: EventSummary): PreRenderedEventDetailsInput => ({
  venueName: event.location ?? 'No Location',
  timezone: event.timezone,
  startUtc: event.startUtc,
  endUtc: event.endUtc,
  displayEndTime: event.displayEndTime,
  accentColor: event.accentColor,
  eventTitleFont: event.eventTitleFont,
  lightMode: event.lightMode,
  isVerified: event.groupVerified,
  groupName: event.groupName,
  groupImage: event.groupAvi,
  name: event.name,
  flyer: event.flyer,
  flyerBlurHash: event.flyerBlurHash,
  shortDescription: event.shortDescription,
  multiSessionEvent: event.multiSessionEvent,
});
