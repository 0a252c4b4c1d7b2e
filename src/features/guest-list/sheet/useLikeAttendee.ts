import { useQuery } from '@tanstack/react-query';
import { type ShownAhead, settle, showAhead } from '@/services/api/shownAhead';
import { queryClient, type RouterInputs, trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { useToast } from '@/ui/foundation/overlays/Toast';

type Attendee = RouterInputs['events']['isAttendeeLikedByRequester'];
type Like = { isLiked: boolean };

const { isAttendeeLikedByRequester, likeAttendee, unlikeAttendee } = trpc.events;

const likeOf = ({ attendeeId, eventId }: Attendee) => `like of ${attendeeId} at ${eventId}`;

const likeWrite = {
  changes: (attendee: Attendee) => ({ attendeeLikeChanged: attendee }),
  thing: likeOf,
} as const;

/** Each change names its guest: the list shows others in the same hearts while a call is under way. */
const show = (attendee: Attendee, { isLiked }: Partial<Like>) =>
  queryClient.setQueryData(isAttendeeLikedByRequester.queryKey(attendee), isLiked);

/** The viewer's like of one guest. A change shows at once and is taken back when the server refuses it. */
export function useLikeAttendee({
  enableFetchLikedByRequester = false,
  ...attendee
}: Attendee & { enableFetchLikedByRequester?: boolean }) {
  const { showToast } = useToast();
  const { data: isLiked } = useQuery(
    isAttendeeLikedByRequester.queryOptions(attendee, { enabled: !!attendee.eventId && enableFetchLikedByRequester }),
  );

  const changeTo = (isLiked: boolean) => ({
    async onMutate(attendee: Attendee) {
      const shown = showAhead<Like>(likeOf(attendee), { isLiked: !isLiked });
      await queryClient.cancelQueries(isAttendeeLikedByRequester.pathFilter());
      show(attendee, { isLiked });
      return shown;
    },
    onSuccess: (_result: unknown, _attendee: Attendee, shown: ShownAhead<Like>) => void settle(shown, { isLiked }),
    onError(_error: unknown, attendee: Attendee, shown?: ShownAhead<Like>) {
      show(attendee, settle(shown));
      showToast({
        type: 'error',
        title: 'There was an error liking this attendee',
        subtitle: 'Please try again later',
      });
    },
  });
  const like = useWrite(likeAttendee.mutationOptions(changeTo(true)), likeWrite);
  const unlike = useWrite(unlikeAttendee.mutationOptions(changeTo(false)), likeWrite);

  return { isLiked, likeAttendee: like.mutate, unlikeAttendee: unlike.mutate };
}
