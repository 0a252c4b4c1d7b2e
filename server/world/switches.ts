import { ExperimentKey, FeatureFlag } from '@/domain';

export type Switches = {
  gates: Record<string, boolean>;
  experiments: Record<string, unknown>;
  dynamicConfigs: Record<string, Record<string, unknown>>;
};

const on = [
  FeatureFlag.EVENT_ACTIVITY_FEED,
  FeatureFlag.EVENT_ACTIVITY_FEED_ORGANIZER_FACING,
  FeatureFlag.WAITLIST_USER_FACING,
  FeatureFlag.WAITLIST_ORGANIZER_FACING,
  FeatureFlag.WAITLIST_RETURN_TICKETS_USER_FACING,
  FeatureFlag.CANCEL_RSVP,
  FeatureFlag.MULTISESSIONEVENTS_PUBLIC,
  FeatureFlag.EVENT_VIDEO_FLYER,
  FeatureFlag.EVENT_ANALYTICS_SNAPSHOT,
  FeatureFlag.NEW_ORDER_LIST_STYLING,
  FeatureFlag.SPOTIFY_MOBILE_OAUTH,
  FeatureFlag.NFC_MEMBERSHIP_SCAN,
  FeatureFlag.IPP_MANUAL_CARD_ENTRY,
];

/** What the app gets where no service for switches is set: every finished feature is on. */
export const sampleSwitches: Switches = {
  gates: Object.fromEntries(Object.values(FeatureFlag).map((key) => [key, on.includes(key)])),
  experiments: { [ExperimentKey.OPEN_SHARECUT_V2]: { enabled: true } },
  dynamicConfigs: {
    app_update_config: { show: false, forceUpdate: false },
    kickoff_session_link: {},
    getting_started_cta_modal: {},
    waitlist_attendee_feature_walkthrough: {},
    waitlist_organizer_feature_walkthrough: {},
  },
};
