/**
 * Types the `params` of the RudderStack tracking functions, keyed by function name, and has no
 * effect at run time. The small types at the top hold what several events share and are combined
 * with `&` where an event tells more. `OptionsOf` in the tracker module looks each function up
 * here, so a key must match the function's name exactly: under a misspelt key the entry is simply
 * not found, and the function accepts no fields of its own.
 */
type OfEvent = { eventId: string };
/** Cards add whatever they know of their event and of the place where they are shown. */
type OfCard = Record<string, unknown>;
/**
 * The named fields are checked, while `OfCard` still lets any other property through.
 */
type OfExploreCard = OfCard & {
  currentTab: string;
  listIndex: number;
  isExploreVideoCard?: boolean;
  videoLoadTime?: number;
};
/**
 * The literal `modalName` ties both transfer events to one modal; another modal needs its own
 * literal here.
 */
type OfTransfer = { modalName: 'transfer_balance'; fee: number; payout: number };
type OfFeed = OfEvent & { groupId?: string; isAttendee: boolean; isOrganizer: boolean };
/**
 * Adding and removing a reaction share this type, so a field added here is required of both.
 */
type OfReaction = OfFeed & { emojiName: string; isReply: boolean; totalReactionsOnActivity: number };
type OfOnboardingStep = { stepName: string };

/** What each tracking function tells in its `params`. Those that aren't listed tell nothing of their own. */
export interface RudderStackParams {
  /**
   * `params` as a whole is optional for every function. A caller may leave it out, but once it is
   * given, the required fields must be there.
   */
  trackEventCardClick: OfCard;
  trackExploreEventPageView: OfExploreCard;
  trackExploreEventPageClick: OfExploreCard & {
    totalNumberOfTrendingEventsInRequest?: number;
    totalNumberOfRecommendedEventsInRequest?: number;
    numberOfOrganizersFollowed?: number;
    numberOfOrganizersAttended?: number;
    hasSyncedContacts?: boolean;
  };
  trackPlaylistIndividualScreenView: { slug: string; originatingFrom?: string };
  trackDiscoverCategoryScreenView: { category: string; originatingFrom?: string };
  /**
   * These fields reach only the event; the screen view sent just before it carries the profile's
   * id alone.
   */
  trackAttendeeProfileView: { isProfileOwner: boolean; numberOfMutualContactsVisible?: number };

  trackSelectTicketOnEventPage: { ticket: object };
  trackOrderCreated: OfEvent & { isRSVPEvent: boolean; currencyCode?: string };
  trackSharecutAffiliationCreated: OfEvent;
  trackConfirmationPageView: OfEvent & { hasTransferrableTickets: boolean; shouldShowSharecutButton: boolean };
  trackConfirmationPageSharecutButtonPressed: OfEvent;
  trackConfirmationPageTransferTicketsButtonPressed: OfEvent;
  trackConfirmationPageShareButtonPressed: OfEvent;
  trackConfirmationPageCloseButtonPressed: OfEvent;
  trackConfirmationPageViewTicketsButtonPressed: OfEvent & { numberOfTickets: number };
  trackConfirmationPageContinueExploringButtonPressed: OfEvent;

  trackTransferPaymentTypeSelected: OfTransfer;
  trackTransferBalanceModalSubmitted: OfTransfer;

  trackActivityFeedViewed: OfFeed & { canInteract: boolean };
  trackActivityFeedCommentAdded: OfFeed & { commentLength: number; isReply: boolean };
  trackActivityFeedReactionAdded: OfReaction;
  trackActivityFeedReactionRemoved: OfReaction;
  trackActivityFeedCommentReported: OfFeed;
  trackActivityFeedCommentDeleted: OfFeed & { isOwnComment: boolean };
  trackActivityFeedEmojiPickerOpened: OfFeed & { isReply: boolean; triggerSource: 'add_button' };
  trackActivityFeedViewRepliesClicked: OfFeed & { numberOfReplies: number };

  trackSpotifySettingsAction: { action: 'connect' | 'disconnect' };
  trackSpotifyCalloutAction: { action: 'connect' | 'dismiss' };

  /**
   * Each onboarding event names its step, the start and the completion included.
   */
  trackOnboardingStarted: OfOnboardingStep;
  trackOnboardingStepSkipped: OfOnboardingStep;
  trackOnboardingStepCompleted: OfOnboardingStep;
  trackOnboardingBackgrounded: OfOnboardingStep;
  trackOnboardingCompleted: OfOnboardingStep;
}
