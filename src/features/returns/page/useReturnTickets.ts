import { useMutation } from '@tanstack/react-query';
import { demandSuccess } from '@/services/api/demandSuccess';
import { happened } from '@/services/api/happened';
import { trpc } from '@/services/api/trpc';

type Options = { onError: (error: unknown) => void };

function onSuccess(reply: { success: boolean }) {
  demandSuccess(reply);
  void happened('ordersChanged');
}

export const useReturnTickets = ({ onError }: Options) =>
  useMutation(trpc.waitlist.returnTickets.mutationOptions({ onSuccess, onError }));

/** Takes the whole new set of waiting returns. None withdraws them all. */
export const useUpdateReturnedTickets = ({ onError }: Options) =>
  useMutation(trpc.waitlist.updateReturnedTickets.mutationOptions({ onSuccess, onError }));
