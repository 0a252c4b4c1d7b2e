import { demandSuccess } from '@/services/api/demandSuccess';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

/**
 * Makes these the order's tickets that wait for a buyer; without ids none does. The whole choice is sent: one that was
 * only added could keep a ticket on the waitlist that an earlier press, whose answer got lost, has put there.
 */
export const useReturnTickets = ({ onError }: { onError: (error: unknown) => void }) =>
  useWrite(trpc.waitlist.updateReturnedTickets.mutationOptions({ onSuccess: demandSuccess, onError }), {
    changes: 'ordersChanged',
    thing: ({ orderId }) => orderId,
  });
