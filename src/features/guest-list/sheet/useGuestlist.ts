import { useInfiniteQuery } from '@tanstack/react-query';
import { queryClient, trpc } from '@/services/api/trpc';

const GUESTS_PER_PAGE = 24;

interface Viewing {
  eventId: string;
  viewerId?: string;
}

/** The whole guest list of an event, page by page. */
export function useGuestlist({ isOpen, ...viewing }: Viewing & { isOpen: boolean }) {
  const { data, ...query } = useInfiniteQuery(
    trpc.events.fetchEventGuestlist.infiniteQueryOptions(
      { ...viewing, limit: GUESTS_PER_PAGE },
      { enabled: isOpen, getNextPageParam: ({ nextCursor }) => nextCursor },
    ),
  );
  return { ...query, guests: data?.pages.flatMap(({ guestlist }) => guestlist) };
}

export const refreshGuestlist = ({ eventId, viewerId }: Viewing) =>
  queryClient.invalidateQueries({
    queryKey: [...trpc.events.fetchEventGuestlist.pathKey(), { input: { eventId, viewerId } }],
  });
