/** The names of the events reported to Iterable. */
export enum EIterableEvent {
  EVENT_VIEW = 'eventView',
  BOOKMARK_EVENT = 'bookmarkEvent',
  CART_CREATED = 'cartCreated',
  CHECKOUT_SUCCESS = 'checkoutSuccess',
  SIGNUP_SUCCESS = 'signupSuccess',
  SAVE_DRAFT = 'saveDraft',
  EVENT_LAUNCH = 'eventLaunch',
  PAYOUTS_ENABLED = 'payoutsEnabled',
  TICKET_TRANSFERRED = 'ticketTransferred',
  GROUP_GMV_MILESTONE_REACHED = 'groupGMVMilestoneReached',
}

/** How much an organization has sold in all (gross merchandise value). */
export enum EIterableGroupGMVMilestones {
  FIRST_TIER = '1',
  SECOND_TIER = '1000',
  THIRD_TIER = '10_000',
  FOURTH_TIER = '100_000',
}

/** Highest first: the first one whose threshold is reached is the organization's milestone. */
export const GMV_MILESTONE_CONFIGS = [
  { threshold: 100_000, milestone: EIterableGroupGMVMilestones.FOURTH_TIER, name: 'FOURTH_TIER' },
  { threshold: 10_000, milestone: EIterableGroupGMVMilestones.THIRD_TIER, name: 'THIRD_TIER' },
  { threshold: 1000, milestone: EIterableGroupGMVMilestones.SECOND_TIER, name: 'SECOND_TIER' },
  { threshold: 1, milestone: EIterableGroupGMVMilestones.FIRST_TIER, name: 'FIRST_TIER' },
] as const;

export const CSV_SYNC_BATCH_THRESHOLD = 20;
