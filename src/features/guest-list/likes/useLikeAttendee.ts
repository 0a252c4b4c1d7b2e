import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { type Attendee, useIsAttendeeLikedByRequester } from './useIsAttendeeLikedByRequester';
import { useOptimisticUpdateIsAttendeeLikedByRequester } from './useOptimisticUpdateIsAttendeeLikedByRequester';

const like = {
  changes: (attendee: Attendee) => ({ attendeeLikeChanged: attendee }),
  thing: ({ attendeeId, eventId }: Attendee) => `like of ${attendeeId} at ${eventId}`,
} as const;

const useLikeAttendeeMutation = (options: Parameters<typeof trpc.events.likeAttendee.mutationOptions>[0]) =>
  useWrite(trpc.events.likeAttendee.mutationOptions(options), like);

const useUnlikeAttendee = (options: Parameters<typeof trpc.events.unlikeAttendee.mutationOptions>[0]) =>
  useWrite(trpc.events.unlikeAttendee.mutationOptions(options), like);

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
