import type {
  FollowNotification,
  LikeNotification,
  NotificationType,
  PayoutsDisabledNotification,
  TicketTierSoldOutNotification,
} from '@/domain';
import type { Id } from '../ids';
import type { Instant } from '../instants';

export type PushTokens = { holderId: Id; expoToken: string; deviceToken: string };

export type InAppNotification = { _id: Id; accountId: Id; createdAt: Instant; readAt?: Instant } & (
  | ({ type: NotificationType.FOLLOWED_BY_USER } & FollowNotification)
  | ({ type: NotificationType.LIKED_NOTIFICATION } & LikeNotification)
  | ({ type: NotificationType.PAYOUTS_DISABLED } & PayoutsDisabledNotification)
  | ({ type: NotificationType.TICKET_TIER_SOLD_OUT } & TicketTierSoldOutNotification)
);

export const notificationTables = () => ({
  notifications: [] as InAppNotification[],
  pushTokens: [] as PushTokens[],
});
