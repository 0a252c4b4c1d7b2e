import { useMutation } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { queryClient, trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import type { OptInRecord } from '../optInRecords';

type Read = { data: OptInRecord[] };
type Change = { id: string; optIns: object };

const reads = trpc.optIns.getAccountOptIns.queryFilter();
const readAgain = () => happened('optInsChanged');

const findRecord = (id: string): Change | undefined =>
  queryClient
    .getQueriesData<Read>(reads)
    .flatMap(([, read]) => read?.data ?? [])
    .find((record) => record.id === id);

const show = ({ id, optIns }: Change) =>
  queryClient.setQueriesData<Read>(
    reads,
    (read) =>
      read && { data: read.data.map((record) => (record.id === id ? ({ ...record, optIns } as OptInRecord) : record)) },
  );

/** A changed answer shows at once, and goes back when the server refuses it. */
function useOptimisticChange() {
  const { showFailure } = useToast();
  return {
    onMutate: async (change: Change) => {
      await queryClient.cancelQueries(reads);
      const previous = findRecord(change.id);
      show(change);
      return { previous };
    },
    // Not `onError`: a refused session must still reach the app's own handling.
    onSettled: (
      _result: unknown,
      error: { message: string } | null,
      _change: Change,
      shown?: { previous?: Change },
    ) => {
      if (!error) return readAgain();
      showFailure(error);
      if (shown?.previous) show(shown.previous);
      // What was put back may be older than a second change.
      void readAgain();
    },
  };
}

const useUpdateGroupOptIn = () => useMutation(trpc.optIns.updateGroupOptIn.mutationOptions(useOptimisticChange()));
const useUpdateAccountOptIn = () => useMutation(trpc.optIns.updateAccountOptIn.mutationOptions(useOptimisticChange()));

function useCreateGroupOptIn() {
  const { showFailure } = useToast();
  return useMutation(
    trpc.optIns.createGroupOptIn.mutationOptions({
      onSettled: (_result, error) => (error ? showFailure(error) : readAgain()),
    }),
  );
}

export function useChangeOptIns() {
  const group = useUpdateGroupOptIn();
  const account = useUpdateAccountOptIn();
  const creation = useCreateGroupOptIn();

  return {
    updateGroupOptIn: group.mutate,
    updateGroupOptInAsync: group.mutateAsync,
    updateAccountOptIns: account.mutate,
    updateAccountOptInsAsync: account.mutateAsync,
    createGroupOptIn: creation.mutate,
    createGroupOptInAsync: creation.mutateAsync,
    /** Until the new record has been read. */
    isCreatingGroupOptIn: creation.isPending,
  };
}
