import type { Id } from '../ids';
import type { Instant } from '../instants';

export type Category = {
  slug: string;
  title: string;
  /** What an account's chosen categories are stored by. */
  internalTag: string;
  shortImageUrl: string;
  tallImageUrl: string;
  categorySelectionImageUrl: string;
  blurhash: string;
  primaryColor: string;
  /** A category holds the events that organizers filed under one of these, and those that the staff added. */
  subCategories: string[];
  eventIds: Id[];
  /** A category with this line under its title is also a carousel of the home tab. */
  carouselDescription?: string;
};

export type Playlist = {
  slug: string;
  title: string;
  description: string;
  /** Each picture may be an empty text. */
  thumbnailImage: string;
  backgroundImage: string;
  mobileBackgroundImage: string;
  accentColor: string;
  /** Whether it is offered with all its events everywhere. */
  displayGlobally: boolean;
  curator: { accountId: Id } | { groupId: Id };
  eventIds: Id[];
  views: number;
};

/** Both lists start with the favourite. */
export type Taste = { artists: { name: string; image?: string }[]; genres: string[] };
/** The taste is there from the first sync on. */
type SpotifyLink = { accessToken: string; taste?: Taste };
export type SpotifyCode = { challenge: string; redirectUri: string; expiresAt: Instant };

type KnownLocation = { latitude: number; longitude: number; reportedAt: Instant };

export const homeTables = () => ({
  /** By slug, in the order in which they are shown. */
  categories: new Map<string, Category>(),
  playlists: new Map<string, Playlist>(),
  /** By account. */
  spotifyLinks: new Map<Id, SpotifyLink>(),
  lastKnownLocations: new Map<Id, KnownLocation>(),
  /** What stands in for Spotify: the consents that nobody has redeemed yet, and what each of its listeners likes. */
  standInSpotify: { codes: new Map<string, SpotifyCode>(), taste: { artists: [], genres: [] } as Taste },
});
