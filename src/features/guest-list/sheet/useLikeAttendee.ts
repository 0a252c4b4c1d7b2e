import { useQuery } from '@tanstack/react-query';
import { type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { shownIn } from '@/services/api/wishes';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Attendee = RouterInputs['events']['isAttendeeLikedByRequester'];

const { isAttendeeLikedByRequester, likeAttendee, unlikeAttendee } = trpc.events;

const likeWrite = (isLiked: boolean) => ({
  changes: (attendee: Attendee) => ({ attendeeLikeChanged: attendee }),
  // The guest list tells of most likes itself, so that none is held here yet.
  shows: (attendee: Attendee) => [shownIn(isAttendeeLikedByRequester.queryKey(attendee), () => isLiked, false)],
  thing: ({ attendeeId, eventId }: Attendee) => `like of ${attendeeId} at ${eventId}`,
});

/** The viewer's like of one guest. A change shows at once and is taken back when the server refuses it. */
export function useLikeAttendee({
  enableFetchLikedByRequester = false,
  ...attendee
}: Attendee & { enableFetchLikedByRequester?: boolean }) {
  const { showToast } = useToast();
  const { data: isLiked } = useQuery(
    isAttendeeLikedByRequester.queryOptions(attendee, { enabled: !!attendee.eventId && enableFetchLikedByRequester }),
  );

  const onError = () =>
    showToast({
      type: 'error',
      title: 'There was an error liking this attendee',
      subtitle: 'Please try again later',
    });
  const like = useWrite(likeAttendee.mutationOptions({ onError }), likeWrite(true));
  const unlike = useWrite(unlikeAttendee.mutationOptions({ onError }), likeWrite(false));

  return { isLiked, likeAttendee: like.mutate, unlikeAttendee: unlike.mutate };
}
