import { type EventLink, eventByUrlOptions } from '@/features/event-data/useGetEventByUrl';
import { queryClient, trpc } from '@/services/api/trpc';
import { cancelRefetches, isLastSave, savedLists } from './saving/cache';
import { type SaveChoices, useSave } from './saving/useSave';

/** Saves an event or takes it back; the page shows it at once. */
export function useToggleEventLikeForEventPage(link: EventLink, { onSuccess, onError }: SaveChoices) {
  const { queryKey } = eventByUrlOptions(link);

  const show = (isLiked: boolean) =>
    queryClient.setQueryData(queryKey, (event) => {
      if (!event?.passwordUnlocked || !event.attendeeData) return event;
      return { ...event, attendeeData: { ...event.attendeeData, isLiked } };
    });

  return useSave('eventSavedOnItsPage', {
    async onMutate({ liked }) {
      await cancelRefetches({ queryKey }, trpc.events.getExploreEvents.pathFilter(), ...savedLists);
      show(liked);
    },
    onSuccess: (result) => onSuccess?.(result),
    onError(_error, { liked }) {
      onError?.();
      if (isLastSave()) show(!liked);
    },
  });
}
