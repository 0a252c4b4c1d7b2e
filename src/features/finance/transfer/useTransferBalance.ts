import { type MutationState, useMutationState } from '@tanstack/react-query';
import { getErrorCode } from '@/services/api/errors';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useMixpanel } from '@/services/telemetry/useMixpanel';

export type Transfer = RouterInputs['groups']['transferBalance'];

/** The last transfer of an organization that was given up without an answer. The money may have gone. */
const unheard = new Map<string, { transfer: Transfer; submittedAt: number }>();

/** The same amount once more is the same transfer, by its id, until newer balances are on the screen. */
function sameAsUnheard({ groupId, amount, type }: Transfer) {
  const { transfer, submittedAt = 0 } = unheard.get(groupId) ?? {};
  if (transfer?.amount !== amount || transfer.type !== type) return undefined;
  const balances = queryClient.getQueryState(trpc.groups.getGroupFinance.queryKey({ groupId }));
  return (balances?.dataUpdatedAt ?? 0) > submittedAt ? undefined : transfer;
}

/**
 * Sends an organization's transfer, and tells how the last one stands. That is read from the cache, which outlives the
 * page: who leaves and comes back too soon must not be offered the same money again.
 */
export function useTransferBalance(groupId: string) {
  const { trackEvent } = useMixpanel();
  const { mutate } = useWrite(
    trpc.groups.transferBalance.mutationOptions({
      onSuccess: (_, { amount, type }) =>
        void trackEvent({
          eventName: 'Mobile - Transfer Success - Finance Page',
          mixpanelEventParams: { amount, transferType: type },
        }),
    }),
    { changes: 'balanceTransferred' },
  );

  const ofGroup = {
    mutationKey: trpc.groups.transferBalance.mutationKey(),
    predicate: ({ state }: { state: MutationState }) => (state.variables as Transfer | undefined)?.groupId === groupId,
  };
  const attempts = useMutationState<MutationState<unknown, Error, Transfer>>({ filters: ofGroup });

  return {
    attempt: attempts.at(-1),

    /** Returns false while another transfer is on its way: a second press comes before the screen has changed. */
    send(transfer: Transfer) {
      if (queryClient.isMutating(ofGroup)) return false;
      mutate(sameAsUnheard(transfer) ?? transfer);
      return true;
    },

    /** Forgets an attempt that has ended, and tells how it did. */
    reset() {
      if (queryClient.isMutating(ofGroup)) return undefined;
      const cache = queryClient.getMutationCache();
      const ended = cache.findAll(ofGroup);
      for (const mutation of ended) cache.remove(mutation);
      const { status, error, variables, submittedAt = 0 } = ended.at(-1)?.state ?? {};
      if (status === 'error' && !getErrorCode(error))
        unheard.set(groupId, { transfer: variables as Transfer, submittedAt });
      return status;
    },
  };
}
