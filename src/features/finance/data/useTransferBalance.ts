import { type MutationState, useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useMixpanel } from '@/services/telemetry/useMixpanel';

export type Transfer = RouterInputs['groups']['transferBalance'];

/**
 * Sends an organization's transfer, and tells how the last one stands. That is read from the cache, which outlives the
 * page: who leaves and comes back too soon must not be offered the same money again.
 */
export function useTransferBalance(groupId: string) {
  const queryClient = useQueryClient();
  const { trackEvent } = useMixpanel();
  const { mutate } = useMutation(
    trpc.groups.transferBalance.mutationOptions({
      onSuccess: (_, { amount, type }) =>
        void trackEvent({
          eventName: 'Mobile - Transfer Success - Finance Page',
          mixpanelEventParams: { amount, transferType: type },
        }),
      onSettled: () => void happened('balanceTransferred'),
    }),
  );

  const ofGroup = {
    mutationKey: trpc.groups.transferBalance.mutationKey(),
    predicate: ({ state }: { state: MutationState }) => (state.variables as Transfer | undefined)?.groupId === groupId,
  };
  const attempts = useMutationState<MutationState<unknown, Error, Transfer>>({ filters: ofGroup });

  return {
    attempt: attempts.at(-1),

    /** False while another one is on its way: a second press comes before the screen has changed. */
    send(transfer: Transfer) {
      if (queryClient.isMutating(ofGroup)) return false;
      mutate(transfer);
      return true;
    },

    /** Forgets an attempt that has ended, and tells how it did. */
    reset() {
      if (queryClient.isMutating(ofGroup)) return undefined;
      const cache = queryClient.getMutationCache();
      const ended = cache.findAll(ofGroup);
      for (const mutation of ended) cache.remove(mutation);
      return ended.at(-1)?.state.status;
    },
  };
}
