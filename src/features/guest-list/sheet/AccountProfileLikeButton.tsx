import { useAuthAnywhereModal } from '@/features/sign-in/useAuthAnywhereModal';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';
import { LIKED_HEART } from '@/ui/foundation/tokens/eventLook';
import { useLikeAttendee } from './useLikeAttendee';

interface Props {
  accountId: string;
  eventId: string;
  isMe: boolean;
  size: number;
  /** Whether the viewer likes this guest, as the guest list says. Without it the heart asks the server. */
  initialIsLiked?: boolean;
}

/** A heart for one guest of one event. */
export function AccountProfileLikeButton({ accountId, eventId, isMe, size, initialIsLiked }: Props) {
  const attendee = { eventId, attendeeId: accountId };
  const { openAuthAnywhereModal } = useAuthAnywhereModal();
  const { isLiked, likeAttendee, unlikeAttendee } = useLikeAttendee({
    ...attendee,
    enableFetchLikedByRequester: initialIsLiked === undefined,
  });
  const liked = isLiked ?? initialIsLiked;

  return (
    <CircleButton
      type={liked ? 'solid-heart' : 'heart'}
      iconColor={liked ? LIKED_HEART : Colors.white}
      size={size}
      withHaptic
      mixpanelParams={{
        eventName: 'Mobile-  Guestlist Public Profile Like-  Public Profile',
        mixpanelEventParams: { isProfileOwner: isMe },
      }}
      onPress={() => {
        const toggle = liked ? unlikeAttendee : likeAttendee;
        openAuthAnywhereModal({ callbacks: { onAuthSuccess: () => toggle(attendee) } });
      }}
    />
  );
}
