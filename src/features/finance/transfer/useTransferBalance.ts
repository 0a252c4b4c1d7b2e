import { type MutationState, useMutationState } from '@tanstack/react-query';
import { getErrorCode } from '@/services/api/errors';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { type GroupFinance, useGetGroupFinance } from '../page/financeRecords';

export type Transfer = RouterInputs['groups']['transferBalance'];
type Attempt = MutationState<unknown, Error, Transfer>;

const POLL_MS = 5000;

const { getGroupFinance, transferBalance } = trpc.groups;

/** The transfers that have no answer yet. The money may have gone, so the same amount goes out with the same id. */
const unheard = new Map<string, Transfer>();
const keyOf = ({ groupId, type, amount }: Transfer) => [groupId, type, amount].join();

const isAmong = (finance: GroupFinance | undefined, { requestId }: Transfer) =>
  !!finance?.payouts?.some((payout) => payout.requestId === requestId);

/** How an attempt stands by what the server lists: a payout that is there was made, whatever became of its answer. */
const judge = (attempt: Attempt, finance?: GroupFinance): Attempt['status'] =>
  attempt.status === 'error' && attempt.variables && isAmong(finance, attempt.variables) ? 'success' : attempt.status;

/**
 * Sends an organization's transfer, and tells how the last one stands. That is read from the cache, which outlives the
 * page: who leaves and comes back too soon must not be offered the same money again.
 */
export function useTransferBalance(groupId: string) {
  const { trackEvent } = useMixpanel();
  const { mutate } = useWrite(
    transferBalance.mutationOptions({
      onSuccess: (_result, { amount, type }) =>
        void trackEvent({
          eventName: 'Mobile - Transfer Success - Finance Page',
          mixpanelEventParams: { amount, transferType: type },
        }),
      onSettled(_result, error, transfer) {
        if (!error || getErrorCode(error)) unheard.delete(keyOf(transfer));
      },
    }),
    { changes: 'balanceTransferred' },
  );

  const ofGroup = {
    mutationKey: transferBalance.mutationKey(),
    predicate: ({ state }: { state: MutationState }) => (state.variables as Transfer | undefined)?.groupId === groupId,
  };
  const last = useMutationState<Attempt>({ filters: ofGroup }).at(-1);
  const isInDoubt = last?.status === 'error' && !getErrorCode(last.error);
  const { data: finance, refetch } = useGetGroupFinance({ groupId }, { refetchInterval: isInDoubt && POLL_MS });

  return {
    attempt: last && { ...last, status: judge(last, finance) },

    /** For a sheet that opens: what the list behind it has shown is told, and the balance may be another by now. */
    begin() {
      for (const [key, transfer] of unheard) if (isAmong(finance, transfer)) unheard.delete(key);
      void refetch({ cancelRefetch: false });
    },

    /** Returns false while another transfer is on its way: a second press comes before the screen has changed. */
    send(wish: Transfer) {
      if (queryClient.isMutating(ofGroup)) return false;
      const transfer = unheard.get(keyOf(wish)) ?? wish;
      unheard.set(keyOf(transfer), transfer);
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
