import { useQueryClient } from '@tanstack/react-query';
import type { SaleList } from '@/features/event-data/useGetEventPageTickets';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

interface Options {
  onSuccess: (joined: RouterOutputs['waitlist']['joinWaitlist']) => void;
  onError: (error: unknown) => void;
}

const markWaitlisted = (list: SaleList, ticketTypeId: string): SaleList => ({
  ...list,
  ticketGroups: list.ticketGroups.map((group) => ({
    ...group,
    tickets: group.tickets.map((ticket) =>
      ticket.id === ticketTypeId ? { ...ticket, isCurrentUserInWaitlist: true } : ticket,
    ),
  })),
});

/** The ticket's row says "Waitlisted" at once, and takes it back when the server refuses. */
export function useJoinWaitlist({ onSuccess, onError }: Options) {
  const client = useQueryClient();
  return useWrite(
    trpc.waitlist.joinWaitlist.mutationOptions({
      async onMutate({ eventId, ticketTypeId }) {
        // The event page's lists are kept under more fields than these, so a filter finds them.
        const lists = trpc.events.getEventTickets.queryFilter({ eventId, availabilityFilter: 'event_page' });
        await client.cancelQueries(lists);
        const previousData = client.getQueriesData<SaleList>(lists);
        client.setQueriesData<SaleList>(lists, (list) => list && markWaitlisted(list, ticketTypeId));
        return { previousData };
      },
      onSuccess,
      onError(error, _, shown) {
        for (const [key, list] of shown?.previousData ?? []) client.setQueryData(key, list);
        onError(error);
      },
    }),
    { changes: 'waitlistChanged' },
  );
}
