import type { DiscoveryLocation } from '@/domain/locations';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { writePlaylistLocation } from '../../params/discover/useEventPlaylistSearchParams';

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
