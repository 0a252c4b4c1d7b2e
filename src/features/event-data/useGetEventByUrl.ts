import { useQuery } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';

/** What an event's page is asked for by. */
export type EventLink = Omit<RouterInputs['events']['getEventByUrl'], 'buildAttendeeData'>;

export const eventByUrlOptions = (link: EventLink, options?: QueryChoices) =>
  trpc.events.getEventByUrl.queryOptions({ ...link, buildAttendeeData: true }, options);

/** The public record of an event, with what it is to the viewer. */
export const useGetEventByUrl = (link: EventLink, options?: QueryChoices) => useQuery(eventByUrlOptions(link, options));

/** The same record, as it is to anybody. */
export const useGetEventByUrlWithoutAttendeeData = (link: EventLink, options?: QueryChoices) =>
  useQuery(trpc.events.getEventByUrl.queryOptions({ ...link, buildAttendeeData: false }, options));
