import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type EventLink, eventByUrlOptions } from '@/features/event-data/useGetEventByUrl';
import { trpc } from '@/services/api/trpc';

type Choices = { onSuccess?: () => void; onError?: () => void };

const mutationKey = trpc.events.toggleEventLike.mutationKey();

/** Saves an event or takes it back; the page shows it at once. */
export function useToggleEventLikeForEventPage(link: EventLink, { onSuccess, onError }: Choices) {
  const client = useQueryClient();
  const { queryKey } = eventByUrlOptions(link);

  const setLiked = (getLiked: (isLiked: boolean) => boolean) =>
    client.setQueryData(queryKey, (event) => {
      if (!event?.passwordUnlocked || !event.attendeeData) return event;
      return { ...event, attendeeData: { ...event.attendeeData, isLiked: getLiked(event.attendeeData.isLiked) } };
    });
  const flip = () => setLiked((isLiked) => !isLiked);

  return useMutation(
    trpc.events.toggleEventLike.mutationOptions({
      onMutate: async () => {
        await client.cancelQueries({ queryKey });
        flip();
      },
      onSuccess: ({ liked }) => {
        // While another press is under way, this answer is already old.
        if (client.isMutating({ mutationKey }) === 1) setLiked(() => liked);
        onSuccess?.();
      },
      onError: () => {
        flip();
        onError?.();
      },
    }),
  );
}
