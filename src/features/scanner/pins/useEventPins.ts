import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { happened } from '@/services/api/happened';
import { type RouterOutputs, trpc } from '@/services/api/trpc';

export type EventPin = RouterOutputs['events']['fetchEventPins'][number];

const { fetchEventPins, createEventPin, deleteEventPin } = trpc.events;
const meta = { endsRefusedSession: true };

export const useFetchEventPins = (input: { eventId: string }) => useQuery(fetchEventPins.queryOptions(input));

export const useCreateEventPin = (options: Parameters<typeof createEventPin.mutationOptions>[0]) =>
  useMutation(createEventPin.mutationOptions({ meta, ...options }));

/** The row goes at once, and comes back when the server refuses. */
export function useDeleteEventPin({ onError }: { onError: () => void }) {
  const client = useQueryClient();
  return useMutation(
    deleteEventPin.mutationOptions({
      meta,
      onMutate({ eventId, pinId }) {
        const queryKey = fetchEventPins.queryKey({ eventId });
        void client.cancelQueries({ queryKey });
        const snapshot = client.getQueryData(queryKey);
        client.setQueryData(queryKey, (pins) => pins?.filter(({ _id }) => _id !== pinId));
        return { snapshot };
      },
      onError(_error, { eventId }, context) {
        client.setQueryData(fetchEventPins.queryKey({ eventId }), context?.snapshot);
        onError();
      },
      onSettled(result) {
        if (result) void happened('scannerPinsChanged', { eventId: result.eventId });
      },
    }),
  );
}
