/*
 * Maps four kinds of search record (event, organization, account, playlist) onto one common row.
 * The component for a kind picks the picture, title and subtitles out of its record and leaves the
 * drawing to ResultRow. While rendering, it also gathers the analytics parameters; a press hands
 * these, with a closure that navigates, to the shared useOpenResult hook. Object.assign hangs the
 * kinds on the ResultRow function itself, which works at module load because function declarations
 * are hoisted.
 */
import { Keyboard } from 'react-native';
import { getThisDayOfWeekOrDate } from '@/domain/dates/relativeDates';
import { dateInZone } from '@/domain/dates/timezones';
import { DEFAULT_VEXO_TRACKING_LINK } from '@/domain/links/trackingLinks';
import { pluralize } from '@/domain/text';
import { useFlyerAspectRatio } from '@/features/event-feeds/useFlyerAspectRatio';
import type { FeaturedEventPlaylist } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { useNow } from '@/platform/device/useNow';
import type { AccountSearchResult } from '@/services/api/data/useSearchForAccounts';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { getCuratorDetails } from '@/shell/navigation/getCuratorDetails';
import { useNavigateToPlaylist } from '@/shell/navigation/go/discover';
import { useNavigateToEvent } from '@/shell/navigation/go/event';
import { useNavigateToAccountProfile, useNavigateToGroupProfile } from '@/shell/navigation/go/people';
import { FLYER_RADIUS, LoadingSearchResultElement, ResultRow } from './parts/ResultRow';
import type { EventRow, OrganizationSearchResult } from './parts/searchProcedures';

/** The bare row, and one for each kind of record. */
export const SearchResultElement = Object.assign(ResultRow, {
  Event: EventSearchResultElement,
  Organization: OrganizationSearchResultElement,
  Account: AccountSearchResultElement,
  Playlist: PlaylistSearchResultElement,
  Skeleton: LoadingSearchResultElement,
});

/**
 * eventType only ends up as listType in analytics; found and featured events are drawn alike.
 */
type EventProps = { event: EventRow; searchQuery: string; eventType: 'event' | 'featuredEvent' };

function EventSearchResultElement({ event, searchQuery, eventType }: EventProps) {
  // What is left in preRenderedEventDetails travels to the event page. The id stays out of it, url
  // is passed beside it, and the price text is used only by the row and analytics.
  const { id, url, startingTicketPriceCTA, ...preRenderedEventDetails } = event;
  const now = useNow();
  const navigateToEvent = useNavigateToEvent();
  const openResult = useOpenResult();
  // The row's onLoad feeds this hook, and getAspectRatio is called inside open, so the shape is
  // asked for at the press and not fixed during render.
  const { onLoad, getAspectRatio } = useFlyerAspectRatio(event.flyer);
  // The event's own timezone goes in with the start, so the day is meant for the venue's clock and
  // not the phone's.
  const day = getThisDayOfWeekOrDate(dateInZone(event.startUtc, event.timezone), now, false);
  // The end decides, not the start: an event from 20:00 to 23:00 is still bright at 21:00 and
  // dimmed at 23:01. An end that cannot be parsed compares as false, so the row stays bright.
  const isPastEvent = new Date(event.endUtc) < now;
  // Built from the same values the row shows, so analytics reports the day and price the user saw
  // when pressing.
  const told = {
    listType: eventType,
    searchQuery,
    eventName: event.name,
    startingPrice: startingTicketPriceCTA,
    date: day,
    isPastEvent,
  };

  const open = () =>
    navigateToEvent({
      url,
      trackingLink: DEFAULT_VEXO_TRACKING_LINK,
      flyerAspectRatio: getAspectRatio(),
      preRenderedEventDetails,
    });

  return (
    <ResultRow
      imageProps={{
        image: event.flyer,
        imageBlurHash: event.flyerBlurHash,
        imageBorderRadius: FLYER_RADIUS,
        onLoad: (source) => onLoad({ source }),
      }}
      textProps={{
        title: event.name,
        subtitles: [
          { text: startingTicketPriceCTA },
          { text: day.charAt(0).toUpperCase() + day.slice(1) },
          { text: event.groupName, truncate: true },
        ],
      }}
      lowOpacity={isPastEvent}
      onPress={() => openResult(open, told)}
    />
  );
}

/** Who has a private profile has no number. */
const eventCount = (count?: number) => ({
  text: count === undefined ? undefined : `${count} ${pluralize('Event', count)}`,
});

type OrganizationProps = { organization: OrganizationSearchResult; searchQuery: string };

/**
 * The name is the title and the handle comes below it. A count of 0 is still written out, since
 * eventCount tests for undefined alone; an undefined count leaves no text, and ResultRow drops
 * that part with its separator.
 */
function OrganizationSearchResultElement({ organization, searchQuery }: OrganizationProps) {
  const { avi, name, url, isVerified, numberOfEvents } = organization;
  const navigateToGroupProfile = useNavigateToGroupProfile();
  const openResult = useOpenResult();
  const told = { listType: 'organization', searchQuery, organizationName: name, isVerified, numberOfEvents };
  return (
    <ResultRow
      imageProps={{ image: avi, isVerified }}
      textProps={{ title: name, subtitles: [{ text: `@${url}` }, eventCount(numberOfEvents)] }}
      onPress={() => openResult(() => navigateToGroupProfile({ url }), told)}
    />
  );
}

type AccountProps = { account: AccountSearchResult; searchQuery: string };

function AccountSearchResultElement({ account, searchQuery }: AccountProps) {
  // The url may be absent, while the title has to be a string, hence the default. Unlike an
  // organization, an account has its url as the title and its name underneath.
  const { avi, name, url = '', isVerified, numberOfEvents } = account;
  const navigateToAccountProfile = useNavigateToAccountProfile();
  const openResult = useOpenResult();
  const told = { listType: 'account', searchQuery, accountName: name, isVerified, numberOfEvents };
  return (
    <ResultRow
      imageProps={{ image: avi, isVerified }}
      textProps={{ title: url, subtitles: [{ text: name }, eventCount(numberOfEvents)] }}
      onPress={() => openResult(() => navigateToAccountProfile({ url }), told)}
    />
  );
}

/**
 * Takes no search query, so its analytics parameters carry none.
 */
function PlaylistSearchResultElement({ playlist }: { playlist: FeaturedEventPlaylist }) {
  const { slug, title, description, backgroundImage, accentColor, totalAttending } = playlist;
  const navigateToPlaylist = useNavigateToPlaylist();
  const openResult = useOpenResult();
  const curatorName = getCuratorDetails(playlist.curator).name;
  const told = { listType: 'playlist', playlistName: title, curatorName, numberAttending: totalAttending };

  // The slug says which playlist to open; the initial values are ones this row already holds,
  // handed over along with it.
  const open = () =>
    navigateToPlaylist({
      slug,
      trackingContext: 'search-page',
      initialTitle: title,
      initialImage: backgroundImage,
      initialImageColor: accentColor,
      initialTotalAttending: totalAttending,
      initialDescription: description,
    });

  return (
    <ResultRow
      imageProps={{ image: backgroundImage ?? '' }}
      textProps={{ title, subtitles: [{ text: `Curated by ${curatorName}` }, { text: `${totalAttending}+ Going` }] }}
      onPress={() => openResult(open, told)}
    />
  );
}

/** A press on any row closes the keyboard, opens the row's page and is told to analytics. */
function useOpenResult() {
  const { trackEvent } = useMixpanel();
  // The destination comes in as a closure, so this function needs to know nothing about the kinds
  // of record. The listType is required because it is what tells the kinds apart in an event name
  // they all share.
  return (navigate: () => void, mixpanelEventParams: { listType: string } & Record<string, unknown>) => {
    Keyboard.dismiss();
    navigate();
    // Sent last and not awaited, so the page opens without waiting for analytics.
    void trackEvent({ eventName: 'Mobile- Card Click - Search Page', mixpanelEventParams });
  };
}
