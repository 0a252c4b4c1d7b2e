import { useMutation } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { type Attendee, useIsAttendeeLikedByRequester } from './useIsAttendeeLikedByRequester';
import { useOptimisticUpdateIsAttendeeLikedByRequester } from './useOptimisticUpdateIsAttendeeLikedByRequester';

const useLikeAttendeeMutation = (options: Parameters<typeof trpc.events.likeAttendee.mutationOptions>[0]) =>
  useMutation(trpc.events.likeAttendee.mutationOptions(options));

const useUnlikeAttendee = (options: Parameters<typeof trpc.events.unlikeAttendee.mutationOptions>[0]) =>
  useMutation(trpc.events.unlikeAttendee.mutationOptions(options));

/** The viewer's like of one guest. A change shows at once and is taken back when the server refuses it. */
export function useLikeAttendee({
  enableFetchLikedByRequester = false,
  ...attendee
}: Attendee & { enableFetchLikedByRequester?: boolean }) {
  const { showToast } = useToast();
  const { data: isLiked } = useIsAttendeeLikedByRequester(attendee, {
    enabled: !!attendee.eventId && enableFetchLikedByRequester,
  });
  const { setIsLiked, cancelAndSetIsLiked, invalidateIsLiked } = useOptimisticUpdateIsAttendeeLikedByRequester();

  const changeTo = (isLiked: boolean) => ({
    // One after the other: an older call that arrived last would undo the newer one.
    scope: { id: `like of ${attendee.attendeeId} at ${attendee.eventId}` },
    onMutate: (liked: Attendee) => cancelAndSetIsLiked(liked, isLiked),
    onError: (_error: unknown, liked: Attendee) => {
      setIsLiked(liked, !isLiked);
      showToast({
        type: 'error',
        title: 'There was an error liking this attendee',
        subtitle: 'Please try again later',
      });
    },
    onSettled: (_result: unknown, _error: unknown, liked: Attendee) => invalidateIsLiked(liked),
  });
  const { mutate: likeAttendee } = useLikeAttendeeMutation(changeTo(true));
  const { mutate: unlikeAttendee } = useUnlikeAttendee(changeTo(false));

  return { isLiked, likeAttendee, unlikeAttendee };
}
