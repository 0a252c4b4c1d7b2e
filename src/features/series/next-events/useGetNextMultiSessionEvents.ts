import { useQuery } from '@tanstack/react-query';
import type { MultiSessionEvent } from '@/features/event-data/useGetMultiSessionEvent';
import { useNow } from '@/platform/device/useNow';
import { trpc } from '@/services/api/trpc';

interface Question {
  /** The event on screen, which is never among the next ones. */
  eventId: string;
  /** The id of the series. */
  id: string;
  limit?: number;
}

const selectNext = ({ events }: MultiSessionEvent, eventId: string, limit: number, now: Date) =>
  events
    .filter((event) => new Date(event.startUtc) > now && event._id !== eventId)
    .sort((a, b) => Date.parse(a.startUtc) - Date.parse(b.startUtc))
    .slice(0, limit);

/** The events of a series that start next. */
export function useGetNextMultiSessionEvents({ eventId, id, limit = 5 }: Question) {
  const now = useNow();
  return useQuery(
    trpc.multiSessionEvents.getMultiSessionEvent.queryOptions(
      { id, eventId, limit },
      {
        enabled: !!eventId && !!id,
        select: (series) => ({ eventId, upcomingEvents: selectNext(series, eventId, limit, now) }),
      },
    ),
  );
}
