// Keys are sent to the gate service exactly as they stand; some differ from their member's name.
export enum FeatureFlag {
  EXPLORE_FOR_YOU_TAB = 'explore_for_you_tab',
  EVENT_ANALYTICS_SNAPSHOT = 'event_analytics_snapshot',
  MULTISESSION_EVENTS_VIEW = 'multisession_events_view',
  MULTISESSIONEVENTS_PUBLIC = 'multisessionevents_public',
  NFC_MEMBERSHIP_SCAN = 'nfc_scanning',
  EVENT_ALERTS = 'event_alerts',
  EVENT_VIDEO_FLYER = 'event_video_flyer',
  CUSTOM_PHONE_NUMBER = 'custom_phone_number',
  NEXTJS_CREATE_UPDATE_EVENT = 'nextjs-create-update-event',
  AFFIRM_PAYMENT_METHOD = 'affirm_payment_method',
  WAITLIST_ORGANIZER_FACING = 'waitlist_organizer_facing',
  WAITLIST_USER_FACING = 'waitlist_user_facing',
  EVENT_ACTIVITY_FEED = 'event_activity_feed',
  EVENT_ACTIVITY_FEED_ORGANIZER_FACING = 'event_activity_feed_organizer_facing',
  EVENT_ACTIVITY_FEED_MODERATION = 'event_activity_feed_moderation',
  TICKET_QUANTITY_INCREMENT = 'ticket_quantity_increment',
  STRIPE_EMBEDDED = 'stripe_embedded',
  LOGIN_WITH_EMAIL_CLIENT = 'login_with_email_client',
  LOGIN_WITH_EMAIL_SERVER = 'login_with_email_server',
  LUMARA_V0 = 'lumara_v0',
  LUMARA_TOVICK = 'lumara_tovick',
  IPP_MANUAL_CARD_ENTRY = 'ipp_manual_card_entry',
  IPP_5000_CHARGE_LIMIT = 'ipp_5000_charge_limit',
  POST_MVP_ONBOARDING_SCREENS = 'post_mvp_onboarding_screens',
  PAYLINKS_ORGANIZER_FACING = 'paylinks_organizer_facing',
  PAYLINKS_USER_FACING = 'paylinks_user_facing',
  EDIT_TICKET_DIALOG_ORG_DASHBOARD = 'edit_ticket_dialog_org_dashboard',
  ORG_DASHBOARD_NAV_V2 = 'org_dashboard_nav_v2',
  ORGANIZER_DASHBOARD_BETA_ACCESS = 'organizer_dashboard_beta_access',
  CSV_COMPLIMENTARY_TICKETS_MODAL = 'csv_complimentary_tickets_modal',
  NEXTJS_SHARECUT_PLAYLIST = 'nextjs_sharecut_playlist',
  USER_LOCATION_TRACKING = 'user_location_tracking',
  WAITLIST_RETURN_TICKETS_USER_FACING = 'waitlist_ticket_return_user_facing',
  NEW_ORDER_LIST_STYLING = 'new_order_list_styling',
  DENY_EMAIL_SENT = 'deny_email_sent',
  SALES_TAX = 'sales_tax',
  CANCEL_RSVP = 'cancel_rsvp',
  SPOTIFY_MOBILE_OAUTH = 'spotify_mobile_oauth',
  BLOCK_GENERIC_EVENT_LOCATIONS = 'block_generic_event_locations',
  BLOCK_GENERIC_EVENT_LOCATIONS_SERVER = 'block_generic_event_locations_server',
}

export enum ExperimentKey {
  EXPLORE_VIDEO_FEED_EXPERIMENT = 'explore_video_feed_experiment',
  EXPLORE_FOR_YOU_TAB_EXPERIMENT = 'explore_for_you_tab_experiment',
  FOLLOWING_USERS_OPT_IN_POP_UP_EXPERIMENT_APP = 'following_users_opt-in_pop-up_experiment_app',
  FOLLOWING_USERS_OPT_IN_POP_UP_EXPERIMENT_WEB = 'following_users_opt-in_pop-up_experiment_web',
  AI_FLYER = 'ai_flyer_experiment',
  OPEN_SHARECUT = 'open_sharecut',
  OPEN_SHARECUT_V2 = 'open_sharecut_v2',
  INSTANT_TRANSFER_FEE_INCREASE = 'instant_transfer_fees_increase',
  CHECKOUT_ADD_TO_CART_VS_PLUS_BUTTON = 'checkout_add_to_cart_vs_plus_button',
  CHECKOUT_HAPTICS_MOBILE_WEB = 'checkout_haptics',
  CHECKOUT_BUTTON_VARIATIONS = 'checkout_btn_size_and_position',
  VEXO_SPONSORED_SHARECUTS = 'vexo_sponsored_sharecuts',
}

/** The name under which a device or browser keeps the id that its experiment assignments hang on. */
export const STATSIG_STABLE_ID_KEY = 'stableID';
export const STATSIG_STABLE_ID_HEADER_KEY = 'x-vexo-stable-id';

type RequestHeaders = Record<string, string | string[] | undefined>;

/** The stable id of a request: a browser's cookie wins over the app's header. */
export function getStableIDFromRequest(headers?: RequestHeaders): string | undefined {
  const header = headers?.[STATSIG_STABLE_ID_HEADER_KEY];
  return readCookie(headers?.cookie, STATSIG_STABLE_ID_KEY) || (typeof header === 'string' && header) || undefined;
}

function readCookie(cookies: string | string[] | undefined, name: string): string | undefined {
  const prefix = `${name}=`;
  const pair = [cookies ?? []]
    .flat()
    .join(';')
    .split(';')
    .map((text) => text.trim())
    .find((text) => text.startsWith(prefix));
  const value = pair?.slice(prefix.length).replace(/^"(.*)"$/, '$1');
  try {
    return value && decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** What an experiment adds to the properties of an analytics event. */
export const transformExperimentToParams = (experiment?: { name: string; value: unknown; ruleID: string } | null) =>
  experiment?.name
    ? { experimentName: experiment.name, experimentValue: experiment.value, experimentRuleID: experiment.ruleID }
    : {};
