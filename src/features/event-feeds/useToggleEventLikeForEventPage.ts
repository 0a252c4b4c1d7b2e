import { useMutation } from '@tanstack/react-query';
import { type EventLink, eventByUrlOptions } from '@/features/event-data/useGetEventByUrl';
import { happened } from '@/services/api/happened';
import { queryClient, trpc } from '@/services/api/trpc';
import { type Change, cancelRefetches, flip, isLastSave, type SaveChoices, savedLists } from './saving/cache';

/** Saves an event or takes it back; the page shows it at once. */
export function useToggleEventLikeForEventPage(link: EventLink, { onSuccess, onError }: SaveChoices) {
  const { queryKey } = eventByUrlOptions(link);

  const setLiked = (change: Change) =>
    queryClient.setQueryData(queryKey, (event) => {
      if (!event?.passwordUnlocked || !event.attendeeData) return event;
      return { ...event, attendeeData: { ...event.attendeeData, isLiked: change(event.attendeeData.isLiked) } };
    });

  return useMutation(
    trpc.events.toggleEventLike.mutationOptions({
      async onMutate() {
        await cancelRefetches({ queryKey }, trpc.events.getExploreEvents.pathFilter(), ...savedLists);
        setLiked(flip);
      },
      onSuccess(result) {
        if (isLastSave()) setLiked(() => result.liked);
        onSuccess?.(result);
        void happened('eventSavedOnItsPage');
      },
      onError() {
        onError?.();
        setLiked(flip);
      },
    }),
  );
}
