import type { App } from '../app';

const PROCEDURES = '/api/web/v2/trpc/';

const SUCCESS = { '': 'success' };
const CARD = {
  '': 'category displayEndTime endUtc exploreVideoInformation followedAccountsAttending isRecommendedEvent location shortDescription song',
  multiSessionEvent: 'id index status total',
};
const FEED = { ...below('events', CARD), events: `${CARD['']} currency:groupCurrency` };
const EDITED_TICKET =
  'quantityTaken description=null password=null onSaleUtc=null endSaleUtc=null purchaseLimit=null purchaseMin=null';
const WAITLIST_ENTRY = { contextInfo: 'flyerBlurHash flyerVibrantColor', offer: 'claimedAt' };

/**
 * What answers may lack, by procedure and the path of a record: lists are walked through, and "*" is each field. With
 * "=null" a field may be null, with ":" it may have another name.
 */
const MAY_LACK: Record<string, Record<string, string>> = {
  'accounts.deleteOwnAccount': SUCCESS,
  'accounts.getAccount': { account: 'vexoVerified' },
  'accounts.getAccountOrders': {
    'orders.*': 'coordinates currency flyerBlurHash flyerPalette isOrderStateBesidesTicketsTransferable',
    'orders.*.tickets': 'isCancelled isRefunded isReturned isScanned isTransferred',
    'orders.*.tickets.cancellationMetadata': 'cancelledAt',
    'orders.*.transfers.from': 'hasLapsed',
  },
  'accounts.getAccountProfilePreviousEvents': { '': 'events' },
  'accounts.getAccountPublicProfile': {
    accountPublicProfile: 'profile',
    'accountPublicProfile.upcomingEvent': 'displayEndTime',
  },
  'accounts.getAllGroups': { groups: 'country currency' },
  'accounts.updateAccountSettings': SUCCESS,
  'accounts.updateDefaultGroup': SUCCESS,
  'accounts.updateEmail': SUCCESS,
  'accounts.updateOwnAccount': SUCCESS,
  'accounts.updatePhone': SUCCESS,
  'auth.logout': SUCCESS,
  'auth.sendTwoFactorAuthCode': SUCCESS,
  'checkout.getCheckoutSummary': { '': 'isCheckedOut waitlistEntryId', cartInfo: 'currency' },
  'checkout.getOrderByCartId': {
    '': 'unscannedOrderNumber',
    eventInfo: 'isLocationHidden',
    'orderInfo.transferrableTickets': 'id',
    pendingOrderInfo: 'numberOfItems',
  },
  'events.cancelRSVP': SUCCESS,
  'events.contactOrganizer': SUCCESS,
  'events.diffTicketUpdates': { newTickets: 'id name', updatedTickets: 'name', deletedTickets: 'name' },
  'events.fetchEventGuestlist': { '': 'nextCursor=null', guestlist: 'isFollowedByViewer likedByViewer' },
  'events.fetchEventOrders': { '': 'nextCursor=null' },
  'events.fetchFeaturedEvents': {
    '': 'displayEndTime eventTitleFont lightmode multiSessionEvent shortDescription',
    venue: 'name',
  },
  'events.getEvent': {
    '': 'currency displayGroupName flyerBlurHash isTapToPayDisabled multiSessionEvent scannedTickets timezone totalTickets venueAddress venueName',
  },
  'events.getEventAnalytics': { '': 'currency pageVisits revenue totalTickets' },
  'events.getEventByUrl': {
    attendeeData: 'followedAccountsAttending',
    eventData: 'flyer multiSessionEvent song=null termsOfService',
    'eventData.lineup': 'description id time',
    roleData: 'hasActivityFeedInteractAccess',
    sharecutData: 'publicSharecutOffer',
  },
  'events.getEventForVisualEditor': {
    '': 'song=null youtubeVideoId=null description=null shortDescription=null displayGroupName=null displayGroupImage=null',
    lineup: 'id',
    multiSessionEvent: 'id name status url',
    tickets: EDITED_TICKET,
  },
  'events.getEventTickets': {
    'ticketGroups.tickets':
      'approvalRequired availableForSaleVia closed description disabled endSaleUtc grossPrice isCurrentUserInWaitlist isHidden isTransferable onSaleUtc password priceHidden purchaseLimit purchaseMin rawPrice removedAt sellInMultiples seriesTicketId ticketsPurchasedByUser totalPrice validity waitlistMetadata',
  },
  'events.getEventsForCategory': FEED,
  'events.getExploreEvents': FEED,
  'events.getHomeTabCarousels': {
    ...below('carousels', FEED),
    'carousels.events': `${FEED.events} groupName groupVerified minTicketPrice timezone`,
    'carousels.events.friendsAttending': 'friends',
    'carousels.events.spotifyMatch': 'artistImages',
  },
  'events.getLikedEvents': FEED,
  'events.getRecommendedExploreEvents': FEED,
  'events.getSpotifyCarouselEvents': FEED,
  'events.likeAttendee': SUCCESS,
  'events.playlists.getEventPlaylist': {
    ...below('playlist', FEED),
    playlist: 'displayGlobally slug thumbnailImage',
  },
  'events.playlists.getFeaturedEventPlaylists': { 'playlists.events': '*' },
  'events.reportEvent': SUCCESS,
  'events.unlikeAttendee': SUCCESS,
  'events.updateEvent': SUCCESS,
  'groups.addPaymentMethod': SUCCESS,
  'groups.getGroup': {
    group: 'bio contactEmail contactPhone displayAttendeeCount links smsNumber verified',
    'group.socials': 'instagram linkedIn twitter website',
  },
  'groups.getGroupEvents': { events: 'currency displayGroupName', 'events.multiSessionEvent': 'index status url' },
  'groups.getGroupFinance': { '': 'currency payouts pendingBalanceNumber' },
  'groups.getGroupForFinancials': {
    '': 'currentOnboardingRequirements gmv instantPayoutFee isPendingDocumentVerification',
  },
  'groups.getGroupProfile': { '': 'bio links socials' },
  'groups.getGroupProfileEvents': { events: 'displayEndTime', 'events.multiSessionEvent': 'id index total' },
  'groups.removePayoutMethod': SUCCESS,
  'groups.setDefaultPayoutMethod': SUCCESS,
  'groups.transferBalance': { '': 'payoutId' },
  'groups.updateGroupCustomLinks': { '': 'links' },
  'groups.updateGroupSettings': SUCCESS,
  'guestlist.updateGuests': { '': 'alreadyInIds' },
  'multiSessionEvents.getMultiSessionEvent': { '': 'id', events: 'displayEndTime' },
  'multiSessionEvents.getMultiSessionSectionalData': { '': 'label mainValue' },
  'multiSessionEvents.updateMultiSessionEvent': SUCCESS,
  'order.getOrderAndAccountData': {
    'account.profile': 'vexoVerified',
    'order.items': 'isBeingReturned isBeingSent',
  },
  'order.getPendingApprovals': { 'pendingOrders.account': 'avi' },
  'order.refund.createRefundRequest': SUCCESS,
  'order.transfer.getTransferredOrder': { 'transfer.eventData': 'eventDate' },
  'order.transfer.getTransferredOrders': { 'transfers.eventData': 'eventDate' },
  'order.transfer.transferTickets': { '': 'transferId' },
  'pendingEvents.getPendingEvent': {
    pendingEvent: 'isConfirmed',
    'pendingEvent.lineup': 'id',
    'pendingEvent.tickets': 'quantityTaken',
  },
  'search.searchForEvents': { events: 'displayEndTime' },
  'sharecuts.generateAffiliation': SUCCESS,
  'sharecuts.getAffiliations': { '': 'eventId eventUrl link' },
  'social.account.getAccountSocialMetrics': { '': 'followers' },
  'social.account.listAccountBlocking': { 'blocking.toPreview': 'isPrivate' },
  'social.getAccountsFromContactImport': { accounts: 'isBlocked' },
  'stream.getEmojiReactors': { reactions: 'usersData' },
  'utils.getImageColors': { '': 'darkVibrant muted' },
  'videoStreaming.removeVideo.event': SUCCESS,
  'videoStreaming.removeVideo.pendingEvent': SUCCESS,
  'waitlist.getActiveWaitlistEntriesForUser': below('waitlistEntries', WAITLIST_ENTRY),
  'waitlist.getWaitlistEntryById': below('waitlistEntry', WAITLIST_ENTRY),
  'waitlist.joinWaitlist': below('waitlistEntry', WAITLIST_ENTRY),
  'waitlist.returnTickets': { '': 'offeredTicketIds soldTicketIds' },
  'waitlist.updateReturnedTickets': { '': 'offeredTicketIds soldTicketIds' },
};

/** What this server doesn't know of an input, and drops, by the same rules. */
const UNKNOWN: Record<string, Record<string, string>> = {
  'events.updateEvent': { '': 'ticketChanges lineupChanges venueChanges timesSeen', lineup: 'id' },
  'pendingEvents.updatePendingEvent': { lineup: 'id' },
};

/** These writes may be answered with nothing at all. */
const SILENT = [
  /^notifications\.update/,
  /^optIns\.(create|update)/,
  /^social\.account\.(un)?(block|follow)/,
  /^spotifyOAuth\.(disconnect|exchange|sync)/,
  /^stream\.(add|delete|getToken|remove|report)/,
  /^tapToPay\.(alert|send|update)/,
  /^termsAcceptance\.accept/,
  /^utils\.track/,
];

function below(place: string, paths: Record<string, string>) {
  const entries = Object.entries(paths);
  return Object.fromEntries(entries.map(([path, fields]) => [path ? `${place}.${path}` : place, fields]));
}

/** The records at a path. */
function find(value: unknown, steps: string[]): Record<string, unknown>[] {
  if (value === null || typeof value !== 'object') return [];
  if (Array.isArray(value)) return value.flatMap((item) => find(item, steps));
  const record = value as Record<string, unknown>;
  const [step, ...rest] = steps;
  if (!step) return [record];
  return step === '*' ? Object.values(record).flatMap((part) => find(part, rest)) : find(record[step], rest);
}

function leaveOut(record: Record<string, unknown>, fields: string) {
  for (const field of fields === '*' ? Object.keys(record) : fields.split(' ')) {
    const [, name, hasNull, otherName] = /^(\w+)(=null)?:?(\w+)?$/.exec(field) ?? [];
    if (!(name in record)) continue;
    if (otherName) record[otherName] = record[name];
    if (hasNull) record[name] = null;
    else delete record[name];
  }
}

function leaveOutAll(data: unknown, paths: Record<string, string> = {}) {
  for (const [path, fields] of Object.entries(paths))
    for (const record of find(data, path.split('.').filter(Boolean))) leaveOut(record, fields);
}

async function withoutUnknown(request: Request, procedure: string) {
  if (!UNKNOWN[procedure] || request.method !== 'POST') return request;
  const input = await request.json();
  leaveOutAll(input, UNKNOWN[procedure]);
  return new Request(request, { body: JSON.stringify(input) });
}

/** Makes ours a server that sends no more than the app may count on, and that names no call's id. */
export function makeLean(app: App): App {
  return {
    ...app,
    async handle(request, options) {
      const { pathname } = new URL(request.url);
      const procedure = pathname.slice(PROCEDURES.length);
      const response = await app.handle(await withoutUnknown(request, procedure), options);
      if (!pathname.startsWith(PROCEDURES) || request.method === 'OPTIONS') return response;
      const headers = new Headers(response.headers);
      headers.delete('x-vexo-call-id');
      if (!response.ok) {
        const body = await response.text();
        // Of a cart that nobody has paid it says no more than of one whose order is under way.
        if (body.includes('Your payment did not go through')) {
          return Response.json({ result: { data: 'securing' } }, { headers });
        }
        return new Response(body, { status: response.status, headers });
      }
      const { result } = await response.json();
      leaveOutAll(result.data, MAY_LACK[procedure]);
      // JSON knows no undefined, so who answers with nothing leaves `data` out.
      if (result.data === null || SILENT.some((silent) => silent.test(procedure))) delete result.data;
      return Response.json({ result }, { headers });
    },
  };
}
