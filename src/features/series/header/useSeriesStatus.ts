import {
  useGetCanChangeMultiSessionEventStatus,
  useUpdateMultiSessionEventStatus,
} from '@/features/series-editor/seriesStatus';
import { isRefusal } from '@/services/api/errors';
import { useToast } from '@/ui/foundation/overlays/Toast';

interface Options {
  status: string;
  groupId: string;
  mseId: string;
  onChanged: () => unknown;
}

/** Whether the whole series may change between draft and live, and the change. */
export function useSeriesStatus({ status, groupId, mseId, onChanged }: Options) {
  const { showFailure } = useToast();
  const target = { id: mseId, groupId, status: status === 'draft' ? ('live' as const) : ('draft' as const) };
  const { data, isPending, error } = useGetCanChangeMultiSessionEventStatus(target);
  const { mutate } = useUpdateMultiSessionEventStatus({
    onSuccess: onChanged,
    onError: (error, change) => showFailure(error, `Error updating series status to '${change.status}'.`),
  });
  // The button stays without an answer: where the server refuses the change, it says why.
  return {
    canUpdateStatus: data ?? (!!error && !isRefusal(error)),
    isStatusUpdateLoading: isPending,
    onUpdateStatus: () => mutate(target),
  };
}
