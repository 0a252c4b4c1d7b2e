import { type EventLink, eventByUrlOptions } from '@/features/event-data/useGetEventByUrl';
import { cancelRefetches } from '@/services/api/cancelRefetches';
import { queryClient, trpc } from '@/services/api/trpc';
import { type SaveChoices, savedLists, useSave } from './saving/useSave';

/** Saves an event or takes it back; the page shows it at once. */
export function useToggleEventLikeForEventPage(link: EventLink, choices: SaveChoices) {
  const { queryKey } = eventByUrlOptions(link);
  return useSave('eventSavedOnItsPage', {
    ...choices,
    prepare: () => cancelRefetches({ queryKey }, trpc.events.getExploreEvents.pathFilter(), ...savedLists),
    show: ({ liked: isLiked }) =>
      queryClient.setQueryData(queryKey, (event) => {
        if (!event?.passwordUnlocked || !event.attendeeData) return event;
        return { ...event, attendeeData: { ...event.attendeeData, isLiked } };
      }),
  });
}
