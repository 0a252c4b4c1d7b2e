export const PAYMENT_PLAN_MIN_ORDER_PRICE = 500;
export const VEXO_PAYMENT_PLAN_FEE_2 = 0.05;
export const CHEAP_PAYMENT_PLAN_MULTIPLIER = 1.25;

export const publicCartCreationOrigins = ['event_page', 'tap_to_pay'] as const;
export const privateCartCreationOrigins = ['paylink'] as const;
export const cartCreationOrigins = [...publicCartCreationOrigins, ...privateCartCreationOrigins] as const;
export type CartCreationOrigin = (typeof cartCreationOrigins)[number];

/** How the stand-in's token of a bank account begins. Its last four digits and a random part follow. */
export const STAND_IN_BANK_TOKEN = 'btok_standin_';

export const TapToPayEnabled = 'enabled';
export const TapToPayDisabled = 'disabled';
export const TapToPayNotSetup = 'not setup';
export const TapToPayStateArray = [TapToPayEnabled, TapToPayDisabled, TapToPayNotSetup] as const;
export type TapToPayState = (typeof TapToPayStateArray)[number];

/** An event takes part in tap to pay unless that was switched off for it. */
export const getEventTapToPayState = (event?: { isTapToPayDisabled?: boolean }): TapToPayState =>
  event?.isTapToPayDisabled ? TapToPayDisabled : TapToPayEnabled;

/** Why in-person payments can't be set up, switched or used. */
export const TapToPayTooltips = {
  ErrorLoading: 'An error occurred while loading necessary data for In-Person Payments',
  NotSetup_SandboxClient: 'Setting up In-Person Payments is disabled in Expo Go',
  NotSetup_NoNFCReader:
    "This device can't setup In-Person Payments because it does not have a compatible NFC reader. Please try using another device.",
  NotSetup_NotOniOS_HasPermission:
    'This feature needs to be set up for the first time on a mobile device. Head to the iOS app to get started.',
  NotSetup_CantAcceptPayments:
    'Head to Finance Management to enable payment acceptance before setting up In-Person Payments',
  NotSetup_NoPermission:
    'This feature is not set up for the organization. Contact the organization owner or an admin if you think this is in error.',
  NotSetup_HasPermission_Mobile:
    'This feature is not set up for the organization. Head to the Organization settings page to set it up.',
  GroupDisabled_NoPermission:
    'This feature is not enabled for the organization. Contact the organization owner or an admin if you think this is in error.',
  GroupDisabled_HasPermission_Mobile:
    'This feature is not enabled for the organization. Head to the Organization settings page to enable it.',
  GroupDisabled_HasPermission_Web:
    'This feature is not enabled for your organization. Head to the Finance tab to enable it.',
  GroupEnabled_NoPermission:
    'You do not have permission to toggle this feature on this Organization. Please contact the organization owner or an admin if you think this is in error.',
  EventDisabled_NoPermission:
    'This feature is not enabled for this event. Contact another team member if you think this is in error.',
  EventEnabled_NoPermission:
    'You do not have permission to toggle this feature for this event. Please contact the organization owner or an admin if you think this is in error.',
} as const;
