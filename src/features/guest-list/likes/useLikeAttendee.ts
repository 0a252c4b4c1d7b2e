import { useMutation, useQuery } from '@tanstack/react-query';
import { trpc } from '@/services/api/trpc';
import { useToast } from '@/ui/foundation/overlays/Toast';
import {
  type Attendee,
  useOptimisticUpdateIsAttendeeLikedByRequester,
} from './useOptimisticUpdateIsAttendeeLikedByRequester';

/** The viewer's like of one guest. A change shows at once and is taken back when the server refuses it. */
export function useLikeAttendee({
  enableFetchLikedByRequester = false,
  ...attendee
}: Attendee & { enableFetchLikedByRequester?: boolean }) {
  const { showToast } = useToast();
  const remembered = useOptimisticUpdateIsAttendeeLikedByRequester(attendee);
  const { data: isLiked } = useQuery(
    trpc.events.isAttendeeLikedByRequester.queryOptions(attendee, {
      enabled: !!attendee.eventId && enableFetchLikedByRequester,
    }),
  );

  const changeTo = (isLiked: boolean) => ({
    onMutate: () => remembered.cancelAndSetIsLiked(isLiked),
    onError: () => {
      remembered.setIsLiked(!isLiked);
      showToast({
        type: 'error',
        title: 'There was an error liking this attendee',
        subtitle: 'Please try again later',
      });
    },
    onSettled: () => remembered.invalidateIsLiked(),
  });
  const { mutate: likeAttendee } = useMutation(trpc.events.likeAttendee.mutationOptions(changeTo(true)));
  const { mutate: unlikeAttendee } = useMutation(trpc.events.unlikeAttendee.mutationOptions(changeTo(false)));

  return { isLiked, likeAttendee, unlikeAttendee };
}
