import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { QueryChoices } from '@/services/api/queryChoices';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Attendee = RouterInputs['events']['isAttendeeLikedByRequester'];

/** The viewer's like of one guest. A change shows at once and is taken back when the server refuses it. */
export function useLikeAttendee({
  enableFetchLikedByRequester = false,
  ...attendee
}: Attendee & { enableFetchLikedByRequester?: boolean }) {
  const { showToast } = useToast();
  const { data: isLiked } = useIsAttendeeLikedByRequester(attendee, {
    enabled: !!attendee.eventId && enableFetchLikedByRequester,
  });
  const { setIsLiked, cancelAndSetIsLiked } = useOptimisticUpdateIsAttendeeLikedByRequester();

  const changeTo = (isLiked: boolean) => ({
    onMutate: (liked: Attendee) => cancelAndSetIsLiked(liked, isLiked),
    onError: (_error: unknown, liked: Attendee) => {
      setIsLiked(liked, !isLiked);
      showToast({
        type: 'error',
        title: 'There was an error liking this attendee',
        subtitle: 'Please try again later',
      });
    },
  });
  const { mutate: likeAttendee } = useLikeAttendeeMutation(changeTo(true));
  const { mutate: unlikeAttendee } = useUnlikeAttendee(changeTo(false));

  return { isLiked, likeAttendee, unlikeAttendee };
}

const useIsAttendeeLikedByRequester = (attendee: Attendee, options?: QueryChoices) =>
  useQuery(trpc.events.isAttendeeLikedByRequester.queryOptions(attendee, options));

const likeWrite = {
  changes: (attendee: Attendee) => ({ attendeeLikeChanged: attendee }),
  thing: ({ attendeeId, eventId }: Attendee) => `like of ${attendeeId} at ${eventId}`,
} as const;

const useLikeAttendeeMutation = (options: Parameters<typeof trpc.events.likeAttendee.mutationOptions>[0]) =>
  useWrite(trpc.events.likeAttendee.mutationOptions(options), likeWrite);

const useUnlikeAttendee = (options: Parameters<typeof trpc.events.unlikeAttendee.mutationOptions>[0]) =>
  useWrite(trpc.events.unlikeAttendee.mutationOptions(options), likeWrite);

const question = trpc.events.isAttendeeLikedByRequester;

/**
 * Changes what the app remembers about the viewer's like of a guest. Each change names its guest: the list shows
 * others in the same hearts while a call is under way.
 */
function useOptimisticUpdateIsAttendeeLikedByRequester() {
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
