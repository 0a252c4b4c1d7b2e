import { useQuery } from '@tanstack/react-query';
import { getWebOrigins } from '@/domain/origins';
import { pluralize } from '@/domain/text';
import { saidOnce } from '@/services/api/saidOnce';
import { type RouterOutputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';

export type EventPin = RouterOutputs['events']['fetchEventPins'][number];
type OfEvent = { eventId: string };

const { fetchEventPins, createEventPin, deleteEventPin } = trpc.events;

const write = {
  changes: ({ eventId }: OfEvent) => ({ scannerPinsChanged: { eventId } }),
  thing: ({ eventId }: OfEvent) => `PINs of ${eventId}`,
};

export const useFetchEventPins = (input: OfEvent) => useQuery(fetchEventPins.queryOptions(input));

export const useCreateEventPin = (options: Parameters<typeof createEventPin.mutationOptions>[0]) =>
  useWrite(saidOnce(createEventPin.mutationOptions(options), fetchEventPins.queryKey), write);

/** Deletes a PIN. The row goes at once, and comes back when the server refuses. */
export const useDeleteEventPin = ({ onError }: { onError: () => void }) =>
  useWrite(deleteEventPin.mutationOptions({ onError }), {
    ...write,
    shows: ({ eventId, pinId }) => [
      shownIn(fetchEventPins.queryKey({ eventId }), (pins) => pins.filter(({ _id }) => _id !== pinId)),
    ],
  });

export const generateShareMessage = (pin: string) =>
  `Scan tickets for my event!\nEnter PIN ${pin} into the Vexo iOS app.\n\n${getWebOrigins().production}`;

export const removalWarning = ({ sentTo: { length } }: EventPin) =>
  length
    ? `You've sent it to at least ${length} ${pluralize('person', length, 'people')}. Deleting it will log them out immediately.`
    : 'This PIN will be disabled and anyone using it will be logged out immediately.';
