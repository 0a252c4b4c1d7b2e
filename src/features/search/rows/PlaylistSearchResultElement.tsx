/*
 * Shows a featured playlist as a result row and opens its page on a press, passing along what the
 * row already knows. The curator's name is looked up once and used for both the subtitle and
 * analytics.
 */
import type { FeaturedEventPlaylist } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { getCuratorDetails } from '@/shell/navigation/getCuratorDetails';
import { useNavigateToPlaylist } from '@/shell/navigation/go/discover';
import { ResultRow } from './ResultRow';
import { useOpenResult } from './useOpenResult';

export function PlaylistSearchResultElement({ playlist }: { playlist: FeaturedEventPlaylist }) {
  const { slug, title, description, backgroundImage, accentColor, totalAttending } = playlist;
  const navigateToPlaylist = useNavigateToPlaylist();
  const openResult = useOpenResult();
  const curatorName = getCuratorDetails(playlist.curator).name;

  // Passes the background image as it is, even when absent; only the row, further down, swaps a
  // missing one for an empty string. Kept apart from the analytics parameters, since useOpenResult
  // takes the two separately.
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
      onPress={() =>
        openResult(open, { listType: 'playlist', playlistName: title, curatorName, numberAttending: totalAttending })
      }
    />
  );
}
