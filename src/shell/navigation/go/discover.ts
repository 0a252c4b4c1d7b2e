import type { DiscoveryLocation } from '@/domain/locations';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { writePlaylistLocation } from '../params/discover';

type DiscoverPage = {
  /** A category's name, or the whole path of a discover page. */
  slug: string;
  title?: string;
  imageUrl?: string;
  blurHash?: string;
  categoryIndex?: string;
  gradientColor?: string;
  trackingContext?: 'carousels' | 'discover-more' | 'deeplink';
};

export function useNavigateToDiscoverPage() {
  const { push } = useSafeRouter();
  return ({ slug, ...params }: DiscoverPage) => {
    const pathname = slug.includes('/discover/') ? slug : `/discover/${slug}`;
    push({ pathname, params });
  };
}

type PlaylistTarget = {
  slug: string;
  trackingContext: 'home-tab' | 'search-page';
  location?: DiscoveryLocation;
  /** The page's header shows this title and image until the playlist has loaded. */
  initialTitle?: string;
  initialImage?: string;
  initialImageColor?: string;
  initialDescription?: string;
  initialTotalAttending?: number;
};

export function useNavigateToPlaylist() {
  const { push } = useSafeRouter();
  return ({ slug, location, initialTotalAttending, ...others }: PlaylistTarget) => {
    const given = Object.entries({
      ...others,
      location: location && writePlaylistLocation(location),
      initialTotalAttending: initialTotalAttending?.toString(),
    }).filter(([, value]) => value !== undefined);
    push({ pathname: '/c/[slug]', params: { slug, ...Object.fromEntries(given) } });
  };
}

interface Search {
  searchQuery?: string;
  entityType?: 'events' | 'organizations' | 'accounts';
}

export function useNavigateToSearch() {
  const { push } = useSafeRouter();
  return ({ searchQuery, entityType }: Search = {}) =>
    push({
      pathname: entityType ? `/search/${entityType}` : '/search',
      params: searchQuery === undefined ? {} : { q: searchQuery },
    });
}
