export enum NotificationType {
  DEPRECATED_NEW_RELEASE = 'newRelease',
  DEPRECATED_NEW_DISPUTE = 'newDispute',
  DEPRECATED_ORDER_NOTIFICATION = 'orderNotification',
  LIKED_NOTIFICATION = 'likedNotification',
  PAYOUTS_DISABLED = 'payoutsDisabled',
  TICKET_TIER_SOLD_OUT = 'ticketTierSoldOut',
  FOLLOWED_BY_USER = 'follow',
}

export const DEPRECATED_NOTIFICATION_TYPES = [
  NotificationType.DEPRECATED_NEW_RELEASE,
  NotificationType.DEPRECATED_NEW_DISPUTE,
  NotificationType.DEPRECATED_ORDER_NOTIFICATION,
] as const;

export type LikeNotification = {
  likerAvi: string;
  likerId: string;
  likerName: string;
  likerVexoVerified: boolean;
  eventAvi: string;
  eventName: string;
  eventUrl: string;
  eventId: string;
};
export type TicketTierSoldOutNotification = {
  tierName: string;
  tierUrl: string;
  eventName: string;
  eventFlyer: string;
  orgId: string;
  eventId: string;
};
export type PayoutsDisabledNotification = { orgName: string; orgId: string };
export type FollowNotification = {
  followerAvi: string;
  followerId: string;
  followerName: string;
  followerVerified: boolean;
};

export const parseLikeNotification = (payload: string): LikeNotification => JSON.parse(payload);
export const parseTicketTierSoldOutNotification = (payload: string): TicketTierSoldOutNotification =>
  JSON.parse(payload);
export const parsePayoutsDisabledNotification = (payload: string): PayoutsDisabledNotification => JSON.parse(payload);
export const parseFollowNotification = (payload: string): FollowNotification => JSON.parse(payload);
