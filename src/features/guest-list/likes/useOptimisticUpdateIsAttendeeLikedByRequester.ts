import { useQueryClient } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import type { Attendee } from './useIsAttendeeLikedByRequester';

const question = trpc.events.isAttendeeLikedByRequester;

/**
 * Changes what the app remembers about the viewer's like of a guest. Each change names its guest: the list shows
 * others in the same hearts while a call is under way.
 */
export function useOptimisticUpdateIsAttendeeLikedByRequester() {
  const client = useQueryClient();
  const setIsLiked = (attendee: Attendee, isLiked: boolean) =>
    void client.setQueryData(question.queryKey(attendee), isLiked);

  return {
    setIsLiked,
    cancelAndSetIsLiked: async (attendee: Attendee, isLiked: boolean) => {
      await client.cancelQueries(question.pathFilter());
      setIsLiked(attendee, isLiked);
    },
  };
}
