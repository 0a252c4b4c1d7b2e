import { DOOR_CALL } from '@/services/api/doorCalls';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';

type Options = Parameters<typeof trpc.tapToPay.createTapToPayCart.mutationOptions>[0];

/** A seller has one cart at a time: a repeated call ends the one whose answer got lost. */
export const useCreateTapToPayCart = (options?: Options) =>
  useWrite(trpc.tapToPay.createTapToPayCart.mutationOptions({ ...DOOR_CALL, ...options }), {
    changes: ({ eventId }) => ({ ticketsOnSaleChanged: { eventId } }),
  });
