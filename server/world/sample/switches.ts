/*
 * Fills the world's switches with fixed values: gates, experiments and dynamic configs. The gates
 * are derived from the list of flags below, and the two waitlist walkthroughs are built from plain
 * pairs of title and description.
 */
import { ExperimentKey, FeatureFlag } from '@/domain';
import type { World } from '../world';
import { panorama } from './pictures';

/**
 * A flag that is missing here is not left out of the answer: it is sent as false.
 */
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
  FeatureFlag.USER_LOCATION_TRACKING,
  FeatureFlag.BLOCK_GENERIC_EVENT_LOCATIONS,
];

/**
 * Matched to the steps of a walkthrough by position, so a walkthrough can have no more steps than
 * there are names here.
 */
const PICTURES = ['harbour-nights', 'low-tide-collective', 'gleis-neun'];

/**
 * The label depends on the position too: of three steps, those at index 0 and 1 get 'Next' and the
 * one at index 2 gets 'Got it'. A step added at the end takes over the closing label by itself.
 */
const walkthrough = (steps: [title: string, description: string][]) => ({
  show: false,
  steps: steps.map(([title, description], index) => ({
    title,
    description,
    imageUrl: panorama(PICTURES[index]),
    primaryButtonLabel: index === steps.length - 1 ? 'Got it' : 'Next',
  })),
});

/** What the app gets where no service for switches is set: every finished feature is on, and no sheet opens by itself. */
export function addSwitches(world: World) {
  // Replaces whatever switches the world had, rather than merging with them. The gates run over
  // all values of `FeatureFlag`, so a newly declared flag appears here as off until it is added to
  // `on`.
  world.switches = {
    gates: Object.fromEntries(Object.values(FeatureFlag).map((key) => [key, on.includes(key)])),
    experiments: {
      [ExperimentKey.OPEN_SHARECUT_V2]: { enabled: true },
      [ExperimentKey.EXPLORE_FOR_YOU_TAB_EXPERIMENT]: true,
    },
    dynamicConfigs: {
      app_update_config: { show: false, forceUpdate: false },
      kickoff_session_link: { show: true, mseUrl: 'tuesday-jazz-nights' },
      getting_started_cta_modal: { show: false, mseUrl: 'tuesday-jazz-nights' },
      waitlist_attendee_feature_walkthrough: walkthrough([
        ['Sold out is not the end', 'Join the waitlist for the tickets you want. Waiting costs nothing.'],
        ['First come, first served', 'When a ticket comes back, it is offered to whoever has waited longest.'],
        ['Be quick', 'An offer is yours for a short while. After that it goes to the next in line.'],
      ]),
      waitlist_organizer_feature_walkthrough: walkthrough([
        ['Keep selling after you sell out', 'Turn on the waitlist of a ticket, and people can line up for it.'],
        ['No more empty places', "Guests who can't come return their tickets, and the next in line buys them."],
        ['Add tickets at any time', 'New tickets go to the waitlist first, and on sale after that.'],
      ]),
    },
  };
}
