import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, type RouterOutputs, trpc } from '@/services/api/trpc';

export type EventPageData = RouterOutputs['events']['getEventByUrl'];

/** An event that its password has opened, or that has none. */
export type OpenEvent = Extract<EventPageData, { passwordUnlocked: true }>;
export type LockedEvent = Extract<EventPageData, { passwordUnlocked: false }>;

/** The link of an event's page, by which the server finds the event. */
export type EventLink = Omit<RouterInputs['events']['getEventByUrl'], 'buildAttendeeData'>;

export const eventByUrlOptions = (link: EventLink, options?: QueryChoices) =>
  trpc.events.getEventByUrl.queryOptions({ ...link, buildAttendeeData: true }, options);

/** The public record of an event, with what it is to the viewer. */
export const useGetEventByUrl = (link: EventLink, options?: QueryChoices) => useQuery(eventByUrlOptions(link, options));

/** The public record of an event, as it is to anybody. */
export const useGetEventByUrlWithoutAttendeeData = (link: EventLink, options?: QueryChoices) =>
  useQuery(trpc.events.getEventByUrl.queryOptions({ ...link, buildAttendeeData: false }, options));
