import { useInfiniteQuery } from '@tanstack/react-query';
import { getNextPageParam } from '@/services/api/getNextPageParam';
import { trpc } from '@/services/api/trpc';
import { failureOf } from '@/ui/foundation/layout/LoadFailure';

const GUESTS_PER_PAGE = 24;

interface Viewing {
  eventId: string;
  viewerId?: string;
}

/** The whole guest list of an event, page by page. */
export function useGuestlist({ isOpen, ...viewing }: Viewing & { isOpen: boolean }) {
  const query = useInfiniteQuery(
    trpc.events.fetchEventGuestlist.infiniteQueryOptions(
      { ...viewing, limit: GUESTS_PER_PAGE },
      { enabled: isOpen, getNextPageParam },
    ),
  );
  return { ...query, failure: failureOf(query), guests: query.data?.pages.flatMap(({ guestlist }) => guestlist) };
}
