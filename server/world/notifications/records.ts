import type {
  FollowNotification,
  LikeNotification,
  NotificationType,
  PayoutsDisabledNotification,
  TicketTierSoldOutNotification,
} from '@/domain';
import type { Id } from '../ids';
import type { Instant } from '../instants';

/** Only kinds that the app has a row for: any other would never be seen, and keep the bell's dot for ever. */
export type Notice =
  | ({ type: NotificationType.FOLLOWED_BY_USER } & FollowNotification)
  | ({ type: NotificationType.LIKED_NOTIFICATION } & LikeNotification)
  | ({ type: NotificationType.PAYOUTS_DISABLED } & PayoutsDisabledNotification)
  | ({ type: NotificationType.TICKET_TIER_SOLD_OUT } & TicketTierSoldOutNotification);

export type InAppNotification = { _id: Id; accountId: Id; createdAt: Instant; readAt?: Instant } & Notice;

export type PushTokens = { expoToken: string; deviceToken: string };
type PushRegistration = PushTokens & { holderId: Id; loginId: string };

/** A push of the stand-in for the push service. */
export type SentPush = {
  accountId: Id;
  deviceToken: string;
  messageId: string;
  arrival: 'received' | 'tapped' | 'starting';
  title: string;
  body: string;
  path: string;
  status: 'waiting' | 'delivered' | 'opened';
};

export const notificationTables = () => ({
  notifications: [] as InAppNotification[],
  pushTokens: [] as PushRegistration[],
  sentPushes: [] as SentPush[],
});
