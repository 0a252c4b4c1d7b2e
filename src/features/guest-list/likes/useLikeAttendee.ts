import { useMutation, useQuery } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { type Attendee, rememberedLike } from './rememberedLike';

/** The viewer's like of one guest. A change shows at once and is taken back when the server refuses it. */
export function useLikeAttendee({
  enableFetchLikedByRequester = false,
  ...attendee
}: Attendee & { enableFetchLikedByRequester?: boolean }) {
  const { showToast } = useToast();
  const { data: isLiked } = useQuery(
    trpc.events.isAttendeeLikedByRequester.queryOptions(attendee, {
      enabled: !!attendee.eventId && enableFetchLikedByRequester,
    }),
  );

  // The list shows other guests in the same hearts while a call is under way: only its input knows whom it is about.
  const changeTo = (isLiked: boolean) => ({
    onMutate: (liked: Attendee) => rememberedLike(liked).cancelAndSetIsLiked(isLiked),
    onError: (_error: unknown, liked: Attendee) => {
      rememberedLike(liked).setIsLiked(!isLiked);
      showToast({
        type: 'error',
        title: 'There was an error liking this attendee',
        subtitle: 'Please try again later',
      });
    },
    onSettled: (_result: unknown, _error: unknown, liked: Attendee) => rememberedLike(liked).invalidateIsLiked(),
  });
  const { mutate: likeAttendee } = useMutation(trpc.events.likeAttendee.mutationOptions(changeTo(true)));
  const { mutate: unlikeAttendee } = useMutation(trpc.events.unlikeAttendee.mutationOptions(changeTo(false)));

  return { isLiked, likeAttendee, unlikeAttendee };
}
