import { DEFAULT_EVENT_FLYER_URL, fullName, getWebOrigins, NotificationType } from '@/domain';
import type { Account } from '../accounts/records';
import type { Event } from '../events/records';
import type { Group } from '../groups/records';
import type { Notice } from './records';

export const followNotice = (follower: Account): Notice => ({
  type: NotificationType.FOLLOWED_BY_USER,
  followerId: follower._id,
  followerName: fullName(follower),
  followerAvi: follower.avi,
  followerVerified: follower.vexoVerified,
});

export const likeNotice = (liker: Account, event: Event): Notice => ({
  type: NotificationType.LIKED_NOTIFICATION,
  likerId: liker._id,
  likerName: fullName(liker),
  likerAvi: liker.avi,
  likerVexoVerified: liker.vexoVerified,
  eventId: event._id,
  eventName: event.name,
  eventUrl: event.url,
  eventAvi: event.flyer || DEFAULT_EVENT_FLYER_URL,
});

export const soldOutNotice = (event: Event, tierName: string): Notice => ({
  type: NotificationType.TICKET_TIER_SOLD_OUT,
  tierName,
  tierUrl: `${getWebOrigins().production}/e/${event.url}`,
  eventId: event._id,
  eventName: event.name,
  eventFlyer: event.flyer || DEFAULT_EVENT_FLYER_URL,
  orgId: event.groupId,
});

export const payoutsNotice = (group: Group): Notice => ({
  type: NotificationType.PAYOUTS_DISABLED,
  orgId: group._id,
  orgName: group.name,
});
