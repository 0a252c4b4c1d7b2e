import { FlashList, type ViewToken } from '@shopify/flash-list';
import { useState } from 'react';
import { View } from 'react-native';
import type { FeaturedEventPlaylist } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { snapToCentre } from '@/platform/input/snapToCentre';
import { explainFailure } from '@/services/api/errors';
import { useNavigateToPlaylist } from '@/shell/navigation/go/discover';
import { ListCell } from '@/ui/foundation/lists/ListCell';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { Skeletons } from '@/ui/foundation/lists/VexoList';
import { haptic } from '@/ui/foundation/press/haptics';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { HomeTabSection } from '../feed/HomeTabSection';
import { useHomeTabFiltersContext } from '../filters/HomeTabFiltersContext';
import { CAROUSEL_ITEM_HEIGHT, CAROUSEL_ITEM_WIDTH, EventPlaylistItem } from './EventPlaylistItem';
import { VexoSelectsInfo, VexoSelectsMarquee } from './VexoSelectsInfo';

interface Props {
  playlists?: FeaturedEventPlaylist[];
  isLoading: boolean;
  error?: unknown;
}

const HEADING = { title: 'Vexo Selects', description: 'top events picked by staff' };
/** A cover is in view when it fills this much of the list: more than half, so that only one can. */
const IN_VIEW = { viewAreaCoveragePercentThreshold: 60 };

export function FeaturedEventSelectsCarousel({ playlists, isLoading, error }: Props) {
  if (isLoading) {
    return (
      <HomeTabSection {...HEADING}>
        <View className="flex-row overflow-hidden">
          <Skeletons count={3}>
            <EventPlaylistItem.Skeleton />
          </Skeletons>
        </View>
        <VexoSelectsMarquee />
        <VexoSelectsInfo.Skeleton />
      </HomeTabSection>
    );
  }
  if (error || !playlists?.length) {
    return (
      <View style={{ height: CAROUSEL_ITEM_HEIGHT, justifyContent: 'center' }}>
        <ListEmptyPlaceholder
          title={error ? 'There was an error loading Vexo Selects' : 'No Vexo Selects Available'}
          subtitle={
            error ? explainFailure(error) : 'There are currently no handpicked events available. Check back later.'
          }
        />
      </View>
    );
  }
  return <Covers playlists={playlists} />;
}

function Covers({ playlists }: { playlists: FeaturedEventPlaylist[] }) {
  const { currentLocation } = useHomeTabFiltersContext();
  const navigateToPlaylist = useNavigateToPlaylist();
  const [lastSeen, setInView] = useState(0);
  // Another place may have fewer playlists than the last one.
  const inView = Math.min(lastSeen, playlists.length - 1);

  function follow({ viewableItems }: { viewableItems: ViewToken<FeaturedEventPlaylist>[] }) {
    const index = viewableItems.at(-1)?.index ?? inView;
    if (index === inView) return;
    haptic('light');
    setInView(index);
  }

  const open = (playlist: FeaturedEventPlaylist) =>
    navigateToPlaylist({
      slug: playlist.slug,
      location: playlist.displayGlobally ? undefined : currentLocation,
      trackingContext: 'home-tab',
      initialTitle: playlist.title,
      initialImage: playlist.backgroundImage,
      initialImageColor: playlist.accentColor,
      initialTotalAttending: playlist.totalAttending,
      initialDescription: playlist.description,
    });

  return (
    <HomeTabSection {...HEADING}>
      <View style={{ height: CAROUSEL_ITEM_HEIGHT }}>
        <FlashList
          horizontal
          showsHorizontalScrollIndicator={false}
          {...snapToCentre(CAROUSEL_ITEM_WIDTH)}
          contentContainerStyle={{ paddingRight: Spacing.S }}
          viewabilityConfig={IN_VIEW}
          onViewableItemsChanged={follow}
          data={playlists}
          extraData={inView}
          CellRendererComponent={ListCell}
          keyExtractor={({ slug }) => slug}
          renderItem={({ item, index }) => (
            <EventPlaylistItem
              playlist={item}
              onPress={open}
              isInView={index === inView}
              index={index}
              totalItems={playlists.length}
            />
          )}
        />
      </View>
      <VexoSelectsMarquee />
      <VexoSelectsInfo playlist={playlists[inView]} />
    </HomeTabSection>
  );
}
