import {
  type FollowNotification,
  type LikeNotification,
  NotificationType,
  type PayoutsDisabledNotification as PayoutsDisabled,
  type TicketTierSoldOutNotification as TicketTierSoldOut,
} from '@/domain/accounts/notifications';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useNavigateToAccountProfile } from '@/shell/navigation/go/people';
import { haptic } from '@/ui/foundation/press/haptics';
import type { InAppNotification } from '../useGetNotifications';
import { Notification } from './Notification';

/** Kinds that this version of the app doesn't know draw nothing. */
export function NotificationRow({ notification }: { notification: InAppNotification }) {
  switch (notification.type) {
    case NotificationType.FOLLOWED_BY_USER:
      return <FollowedByUserNotification {...notification} />;
    case NotificationType.LIKED_NOTIFICATION:
      return <GuestlistLikeNotification {...notification} />;
    case NotificationType.PAYOUTS_DISABLED:
      return <PayoutsDisabledNotification {...notification} />;
    case NotificationType.TICKET_TIER_SOLD_OUT:
      return <TicketTierSoldOutNotification {...notification} />;
    default:
      notification satisfies never;
      return null;
  }
}

function FollowedByUserNotification({ followerId, followerName, followerAvi, followerVerified }: FollowNotification) {
  const navigateToProfile = useNavigateToAccountProfile();
  const openProfile = () => {
    haptic('light');
    navigateToProfile({ id: followerId });
  };
  return (
    <Notification>
      <Notification.CircleImage uri={followerAvi} label={followerName} onPress={openProfile} />
      <Notification.Text onPress={openProfile}>
        <Notification.Link icon={followerVerified ? Notification.UserVerified : undefined} onPress={openProfile}>
          {followerName}
        </Notification.Link>
        just followed you. Tap to view their profile!
      </Notification.Text>
    </Notification>
  );
}

function GuestlistLikeNotification(like: LikeNotification) {
  const { likerId, likerName, likerAvi, likerVexoVerified, eventId, eventName, eventUrl, eventAvi } = like;
  const navigateToProfile = useNavigateToAccountProfile();
  const navigateToEvent = useNavigateToEvent();
  const openProfile = () => navigateToProfile({ id: likerId, guestlistEventId: eventId });
  const openEvent = () => navigateToEvent({ url: eventUrl });
  return (
    <Notification>
      <Notification.CircleImage uri={likerAvi} label={likerName} onPress={openProfile} />
      <Notification.Text>
        <Notification.Link icon={likerVexoVerified ? Notification.UserVerified : undefined} onPress={openProfile}>
          {likerName}
        </Notification.Link>
        {'liked you on the guestlist for '}
        <Notification.Link onPress={openEvent}>{eventName}</Notification.Link>
      </Notification.Text>
      <Notification.Image uri={eventAvi} label={eventName} onPress={openEvent} />
    </Notification>
  );
}

const PayoutsDisabledNotification = ({ orgId, orgName }: PayoutsDisabled) => (
  <Notification>
    <Notification.Warning />
    <Notification.Text>
      {'Payouts for '}
      <Notification.InternalLink url={`/groups/${orgId}`}>{orgName}</Notification.InternalLink>
      {'have been disabled, please go to the '}
      <Notification.InternalLink url={`/groups/${orgId}/finance`}>Finance Tab</Notification.InternalLink>
      in your organization to set this up.
    </Notification.Text>
  </Notification>
);

function TicketTierSoldOutNotification({
  tierName,
  tierUrl,
  orgId,
  eventId,
  eventName,
  eventFlyer,
}: TicketTierSoldOut) {
  const { push } = useSafeRouter();
  const openEvent = () => push(`/groups/${orgId}/event/${eventId}`);
  return (
    <Notification>
      <Notification.Info />
      <Notification.Text>
        <Notification.ExternalLink href={tierUrl}>{tierName}</Notification.ExternalLink>
        {'has sold out for '}
        <Notification.Link onPress={openEvent}>{eventName}</Notification.Link>
      </Notification.Text>
      <Notification.Image uri={eventFlyer} label={eventName} onPress={openEvent} />
    </Notification>
  );
}
