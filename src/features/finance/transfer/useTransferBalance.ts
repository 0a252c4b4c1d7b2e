import { type MutationState, useMutationState } from '@tanstack/react-query';
import { getErrorCode } from '@/services/api/errors';
import { queryClient, type RouterInputs, trpc, trpcClient } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { type GroupFinance, useGetGroupFinance } from '../page/financeRecords';

export type Transfer = RouterInputs['groups']['transferBalance'];
type Attempt = MutationState<{ transfer: Transfer }, Error, Transfer>;

const POLL_MS = 5000;

const { getGroupFinance, transferBalance } = trpc.groups;

/** Each organization's transfer that has no answer yet. The money may have gone. */
const unheard = new Map<string, Transfer>();

const isAmong = (finance: GroupFinance | undefined, { requestId }: Transfer) =>
  !!finance?.payouts.some((payout) => payout.requestId === requestId);

/** Before more money goes out: the unheard transfer, if it was made after all. */
async function settleUnheard({ groupId, requestId }: Transfer) {
  const earlier = unheard.get(groupId);
  if (!earlier || earlier.requestId === requestId) return undefined;
  const wasMade = isAmong(await trpcClient.groups.getGroupFinance.query({ groupId }), earlier);
  unheard.delete(groupId);
  return wasMade ? earlier : undefined;
}

/** How an attempt stands by what the server lists: a payout that is there was made, whatever became of its answer. */
const judge = (attempt: Attempt, finance?: GroupFinance): Attempt['status'] =>
  attempt.status === 'error' && attempt.variables && isAmong(finance, attempt.variables) ? 'success' : attempt.status;

/**
 * Sends an organization's transfer, and tells how the last one stands. That is read from the cache, which outlives the
 * page: who leaves and comes back too soon must not be offered the same money again.
 */
export function useTransferBalance(groupId: string) {
  const { trackEvent } = useMixpanel();
  const { mutationFn, mutationKey } = transferBalance.mutationOptions();
  const { mutate } = useWrite<{ transfer: Transfer }, unknown, Transfer, unknown>(
    {
      mutationKey,
      async mutationFn(transfer, context) {
        const earlier = await settleUnheard(transfer);
        if (earlier) return { transfer: earlier };
        unheard.set(groupId, transfer);
        await mutationFn?.(transfer, context);
        return { transfer };
      },
      onSuccess: ({ transfer: { amount, type } }) =>
        void trackEvent({
          eventName: 'Mobile - Transfer Success - Finance Page',
          mixpanelEventParams: { amount, transferType: type },
        }),
      onSettled(_result, error) {
        if (!error || getErrorCode(error)) unheard.delete(groupId);
      },
    },
    { changes: 'balanceTransferred' },
  );

  const ofGroup = {
    mutationKey,
    predicate: ({ state }: { state: MutationState }) => (state.variables as Transfer | undefined)?.groupId === groupId,
  };
  const last = useMutationState<Attempt>({ filters: ofGroup }).at(-1);
  const isInDoubt = last?.status === 'error' && !getErrorCode(last.error);
  const { data: finance, refetch } = useGetGroupFinance({ groupId }, { refetchInterval: isInDoubt && POLL_MS });

  return {
    attempt: last && { ...last, status: judge(last, finance), transfer: last.data?.transfer ?? last.variables },

    /** For a sheet that opens: what the list behind it has shown is told, and the balance may be another by now. */
    begin() {
      const earlier = unheard.get(groupId);
      if (earlier && isAmong(finance, earlier)) unheard.delete(groupId);
      void refetch({ cancelRefetch: false });
    },

    /** Returns false while another transfer is on its way: a second press comes before the screen has changed. */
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
      const attempt = ended.at(-1)?.state as Attempt | undefined;
      return attempt && judge(attempt, queryClient.getQueryData(getGroupFinance.queryKey({ groupId })));
    },
  };
}
