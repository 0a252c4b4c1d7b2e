import { type DiscoveryLocation, fullName, getGroupAvi } from '@/domain';
import type { Account } from '../accounts/records';
import { isInArea } from '../discover/area';
import { eventSummaries } from '../discover/eventSummary';
import { isPublic, oneDatePerSeries } from '../discover/findEvents';
import { hasEnded } from '../events/events';
import { groupById } from '../groups/groups';
import { ticketsSold } from '../guests/guests';
import type { Id } from '../ids';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { homeArea } from './nearby';
import type { Playlist } from './records';

function curatorOf(world: World, { curator }: Playlist) {
  if ('groupId' in curator) {
    const group = groupById(world, curator.groupId);
    return {
      type: 'group' as const,
      groupName: group.name,
      groupAvi: getGroupAvi(group),
      groupVerified: group.verified,
      groupUrl: group.url,
    };
  }
  const account = world.accounts.get(curator.accountId);
  return (
    account && {
      type: 'account' as const,
      accountName: fullName(account),
      accountAvi: account.avi,
      accountVerified: account.vexoVerified,
      accountUsername: account.username ?? account._id,
    }
  );
}

/** A playlist's events, in the curator's order. */
function eventsOf(world: World, { eventIds }: Playlist, place?: DiscoveryLocation) {
  const area = place && place.type !== 'all' && homeArea([place.long, place.lat]);
  const events = eventIds
    .flatMap((id) => world.events.get(id) ?? [])
    .filter((event) => isPublic(event) && !hasEnded(event) && (!area || isInArea(event, area)));
  return oneDatePerSeries(world, events);
}

/** A playlist goes with the account that curated it. */
function playlistView(world: World, playlist: Playlist, place?: DiscoveryLocation, viewer?: Account) {
  const { eventIds, views, ...shown } = playlist;
  const curator = curatorOf(world, playlist);
  if (!curator) return undefined;
  const events = eventsOf(world, playlist, place);
  // Events that hide their number stay out of the sum, which would give it away in a list of one.
  const counted = events.filter((event) => !event.attendanceDisplayDisabled);
  const totalAttending = counted.reduce((sum, { _id }) => sum + ticketsSold(world, _id), 0);
  return { ...shown, curator, totalAttending, events: eventSummaries(world, events, viewer) };
}

/** Those with events here. Some playlists hold the same ones everywhere, until somebody chooses a place on their page. */
export const featuredPlaylists = (world: World, place?: DiscoveryLocation, viewer?: Account) =>
  [...world.playlists.values()].flatMap((playlist) => {
    const view = playlistView(world, playlist, playlist.displayGlobally ? undefined : place, viewer);
    return view?.events.length ? view : [];
  });

export function playlistPage(world: World, slug: string, place?: DiscoveryLocation, viewer?: Account) {
  const playlist = world.playlists.get(slug);
  const view = playlist && playlistView(world, playlist, place, viewer);
  if (!view) throw new Refusal('NOT_FOUND', "We couldn't find that playlist");
  return view;
}

export function countPlaylistView(world: World, slug: string) {
  const playlist = world.playlists.get(slug);
  if (playlist) playlist.views += 1;
}

export const isInPlaylist = (world: World, slug: string, eventId: Id) =>
  !!world.playlists.get(slug)?.eventIds.includes(eventId);
