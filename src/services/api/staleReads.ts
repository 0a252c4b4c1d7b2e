import type { QueryKey } from '@tanstack/react-query';
import { trpc } from './trpc';

/** A procedure, or a router with all that is in it. */
type Read = { pathKey: () => QueryKey };
export type StaleRead = Read | { whenNextOpened: Read };

/** Stale, but not refetched while a screen shows it: that would move things under the finger. */
const whenNextOpened = (read: Read) => ({ whenNextOpened: read });

const { accounts, checkout, events, multiSessionEvents, optIns, order, termsAcceptance, waitlist } = trpc;

/** The organizer's reads that change with an event's orders. */
const sales = [
  whenNextOpened(events.fetchEventOrders),
  events.getEvent,
  events.getEventAnalytics,
  events.trackingLinks,
  multiSessionEvents.getMultiSessionSectionalData,
  trpc.groups.getGroupAnalytics,
  trpc.groups.getGroupFinance,
  trpc.groups.getGroupForFinancials,
  whenNextOpened(trpc.groups.getGroupEvents),
];

/** What opens from the home tab. The tab itself asks anew whenever somebody comes to it. */
const pagesBehindHome = [
  whenNextOpened(events.getEventsForCategory),
  whenNextOpened(events.getSpotifyCarouselEvents),
  whenNextOpened(events.playlists.getEventPlaylist),
];

/** The reads that each change makes stale. A new read gets a line under every change that its answer depends on. */
// biome-ignore format: one read a line
export const STALE_AFTER = {
  /** To a page of an organization: the account may belong to its team no more. */
  accessRefused: [
    accounts.getAllGroups,
  ],
  /** The account has a new e-mail address or number, and with it the tickets that were waiting there. */
  addressConfirmed: [
    accounts,
    order.transfer.getTransferredOrders,
  ],
  attendeeLikeChanged: [
    events.isAttendeeLikedByRequester,
  ],
  /** Or may have been: the answer can get lost. */
  balanceTransferred: [
    trpc.groups.getGroupFinance,
  ],
  /** The account has blocked a person, or lifted the block. */
  blocksChanged: [
    trpc.social.account.listAccountBlocking,
    trpc.social.account.listAccountFollowers,
    trpc.stream.getEmojiReactors,
  ],
  cartChanged: [
    checkout.getCheckoutSummary,
  ],
  defaultGroupChanged: [
    accounts.getAllGroups,
  ],
  /** Its details, its status or its look. */
  eventChanged: [
    ...pagesBehindHome,
    accounts.getAccountOrders,
    whenNextOpened(accounts.getAccountPublicProfile),
    trpc.groups.getGroupProfile,
    trpc.groups.getGroupProfileEvents,
    events.getExploreEvents,
    events.getRecommendedExploreEvents,
    events.getLikedEvents,
    events.fetchFeaturedEvents,
    trpc.search.searchForEvents,
    events.getEvent,
    events.getEventByUrl,
    events.getEventForVisualEditor,
    events.getEventTickets,
    trpc.groups.getGroupEvents,
    multiSessionEvents,
  ],
  /** Others sell and scan without a word to this phone. */
  eventFiguresWanted: [
    events.getEvent,
    events.getEventAnalytics,
    whenNextOpened(trpc.groups.getGroupAnalytics),
  ],
  eventSavedOnCard: [
    events.getLikedEvents,
    events.getLikedEventIds,
    events.getEventByUrl,
  ],
  eventSavedOnItsPage: [
    events.getLikedEvents,
    events.getLikedEventIds,
    events.getExploreEvents,
    events.getRecommendedExploreEvents,
  ],
  eventCreated: [
    ...pagesBehindHome,
    trpc.groups.getGroupProfile,
    trpc.groups.getGroupProfileEvents,
    events.getExploreEvents,
    events.getRecommendedExploreEvents,
    whenNextOpened(trpc.search.searchForEvents),
    trpc.groups.getGroupAnalytics,
    accounts.getAllGroups,
    trpc.groups.getGroupEvents,
    trpc.permissions,
  ],
  /** The organizer has posted in an event's feed, or deleted a post. */
  feedChanged: [
    trpc.stream.getMostRecentOrganizerActivity,
  ],
  /** The account follows a person, or no longer does. */
  followsChanged: [
    trpc.stream.getEmojiReactors,
    trpc.social.account.listAccountFollowing,
    whenNextOpened(accounts.getAccountPublicProfile),
    trpc.social.account.getAccountSocialMetrics,
    events.getExploreEvents,
    whenNextOpened(events.getRecommendedExploreEvents),
    events.getEventByUrl,
    whenNextOpened(events.fetchEventGuestlist),
  ],
  groupCreated: [
    accounts.getAllGroups,
    trpc.permissions,
  ],
  groupFollowsChanged: [
    trpc.social.account.listGroupsFollowing,
    trpc.social.account.getAccountSocialMetrics,
    whenNextOpened(trpc.social.getSuggestedGroups),
    whenNextOpened(accounts.getAccountPublicProfile),
    events.getExploreEvents,
    whenNextOpened(events.getRecommendedExploreEvents),
    whenNextOpened(events.getEventByUrl),
  ],
  groupLinksChanged: [
    trpc.groups.getGroup,
    trpc.groups.getGroupProfile,
  ],
  /** Its name or its picture, which its events show too. */
  groupLookChanged: [
    events.getExploreEvents,
    events.getRecommendedExploreEvents,
    events.getLikedEvents,
    events.getEventByUrl,
    whenNextOpened(accounts.getAccountPublicProfile),
    whenNextOpened(multiSessionEvents.getMultiSessionEvent),
    whenNextOpened(optIns.getAccountOptIns),
  ],
  groupRecordWanted: [
    trpc.groups.getGroup,
    trpc.groups.getGroupForTapToPay,
  ],
  /** Its name, its address, its pictures or how it is reached. */
  groupSettingsChanged: [
    trpc.groups.getGroup,
    trpc.groups.getGroupProfile,
    whenNextOpened(trpc.groups.getGroupProfileEvents),
    whenNextOpened(trpc.groups.getGroupForTapToPay),
    trpc.social.account.listGroupsFollowing,
    whenNextOpened(trpc.social.getSuggestedGroups),
    whenNextOpened(events.getEventByUrl),
    whenNextOpened(trpc.search),
  ],
  guestlistClosed: [
    events.fetchEventGuestlist,
  ],
  notificationsRead: [
    trpc.notifications.getNotifications,
  ],
  optInsChanged: [
    optIns.getAccountOptIns,
  ],
  /** Others send tickets and approve requests without a word to this phone, and an offer lasts half an hour. */
  offersWanted: [
    accounts.getAccountOrders,
    order.transfer.getTransferredOrders,
    waitlist.getActiveWaitlistEntriesForUser,
    waitlist.getUserHasWaitlistEntries,
  ],
  /** The account has gained or lost tickets: bought, cancelled, accepted, returned. */
  ordersChanged: [
    ...sales,
    events.getLikedEvents,
    whenNextOpened(events.getExploreEvents),
    whenNextOpened(events.getRecommendedExploreEvents),
    accounts,
    events.getEventByUrl,
    events.getEventTickets,
    events.fetchEventGuestlist,
  ],
  /** Others grant and take rights without a word to this phone. */
  rightsWanted: [
    trpc.permissions,
  ],
  scannerPinsChanged: [
    trpc.events.fetchEventPins,
  ],
  /** Its profile, its privacy switches or its chosen categories. */
  ownAccountChanged: [
    accounts.getAccount,
    accounts.getAccountPublicProfile,
    accounts.checkAvailableUsername,
    whenNextOpened(events.getHomeTabCarousels),
    whenNextOpened(events.getRecommendedExploreEvents),
    whenNextOpened(events.getEventByUrl),
    whenNextOpened(events.fetchEventGuestlist),
  ],
  /** An organization has been through the provider's onboarding, or has added a bank account. */
  payoutAccountChanged: [
    trpc.groups.getGroup,
    trpc.groups.getGroupFinance,
    trpc.groups.getGroupForFinancials,
    trpc.groups.getGroupForTapToPay,
  ],
  payoutMethodsChanged: [
    trpc.groups.getGroupFinance,
  ],
  pendingEventChanged: [
    trpc.pendingEvents.getPendingEvent,
  ],
  privateGuestsChanged: [
    trpc.guestlist,
  ],
  refundRequested: [
    order.refund.getRefundRequestStatus,
  ],
  requestsDecided: [
    order.getPendingApprovals,
    order.getApprovalStatuses,
    ...sales,
    // It is on the same page as the requests, so it won't be opened anew.
    events.fetchEventOrders,
    whenNextOpened(events.fetchEventGuestlist),
    whenNextOpened(multiSessionEvents.getMultiSessionEvent),
    whenNextOpened(multiSessionEvents.canChangeMultiSessionEventStatus),
  ],
  /** Its details, its status or how many dates it has. */
  seriesChanged: [
    trpc.groups.getGroupAnalytics,
    multiSessionEvents.getMultiSessionEvent,
    multiSessionEvents.canChangeMultiSessionEventStatus,
    whenNextOpened(multiSessionEvents.getFutureSeriesTicketIds),
    ...pagesBehindHome,
    trpc.groups.getGroupProfile,
    trpc.groups.getGroupProfileEvents,
    whenNextOpened(trpc.groups.getGroupEvents),
    events.getExploreEvents,
    events.getRecommendedExploreEvents,
    events.getLikedEvents,
    whenNextOpened(trpc.search.searchForEvents),
    whenNextOpened(events.getEvent),
    whenNextOpened(events.getEventByUrl),
  ],
  soldAtTheDoor: [
    events.fetchEventTicketProgress,
    ...sales,
    whenNextOpened(events.getEventTickets),
    // The buyer of a linked order is a guest.
    whenNextOpened(events.fetchEventGuestlist),
  ],
  /** An organization has switched In-Person Payments on or off, or has done so for one event. */
  tapToPayChanged: [
    events.getEvent,
    trpc.groups.getGroup,
    trpc.groups.getGroupForTapToPay,
  ],
  /** The account has made a link to an event. */
  sharecutLinkMade: [
    whenNextOpened(trpc.sharecuts),
  ],
  spotifyChanged: [
    trpc.spotifyOAuth.checkSpotifyAuthStatus,
    events.getHomeTabCarousels,
    events.getSpotifyCarouselEvents,
  ],
  /** Or refused, because there are newer ones. */
  termsAccepted: [
    trpc.termsOfService,
    termsAcceptance.getTermsAcceptanceStatusProcedure,
  ],
  /** What an event sells, or how much of it is left. */
  ticketsOnSaleChanged: [
    events.getEventTickets,
  ],
  /** Checked in or out, at the scanner or by hand. */
  ticketsScanned: [
    whenNextOpened(events.fetchEventOrders),
    events.getEvent,
    whenNextOpened(trpc.groups.getGroupEvents),
    trpc.events.fetchEventTicketProgress,
    trpc.order.getOrderAndAccountData,
  ],
  trackingLinkCreated: [
    events.trackingLinks,
  ],
  transfersChanged: [
    order.transfer.getTransferredOrder,
    order.transfer.getTransferredOrders,
  ],
  videoFlyerChanged: [
    trpc.videoStreaming,
    events.getExploreEvents,
    events.getRecommendedExploreEvents,
  ],
  waitlistChanged: [
    events.getEventTickets,
    waitlist.getActiveWaitlistEntriesForUser,
    waitlist.getUserHasWaitlistEntries,
  ],
} satisfies Record<string, StaleRead[]>;
