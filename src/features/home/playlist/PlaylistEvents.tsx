import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { VEXO_PLAYLIST_TRACKING_LINK_PREFIX } from '@/domain/links/trackingLinks';
import type { DiscoveryLocation } from '@/domain/locations';
import { trpc } from '@/services/api/trpc';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { getCuratorDetails } from '@/shell/navigation/getCuratorDetails';
import { VexoVerified } from '@/ui/foundation/icons/VexoVerified';
import { ListEmptyPlaceholder } from '@/ui/foundation/lists/ListEmptyPlaceholder';
import { VexoList } from '@/ui/foundation/lists/VexoList';
import { failureOf } from '@/ui/foundation/loading/LoadFailure';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { DiscoverEventCard, EventCardSkeleton } from '../card/DiscoverEventCard';
import { useScrollUnderHeader } from '../discover/pictureHeader';
import { EXPANDED_HEADER_HEIGHT } from './headerSizes';

/** A playlist's cards, and who chose them. */
export function PlaylistEvents({ slug, query }: { slug: string; query: ReturnType<typeof useGetEventPlaylist> }) {
  const playlist = query.data?.playlist;
  const scrolling = useScrollUnderHeader();

  return (
    <VexoList
      data={playlist?.events}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <DiscoverEventCard
          event={item}
          trackingLink={VEXO_PLAYLIST_TRACKING_LINK_PREFIX + slug}
          trackingContext={{ from: 'playlists', slug }}
        />
      )}
      gap={16}
      contentContainerStyle={styles.list}
      {...scrolling}
      refresh={query.refetch}
      failure={failureOf(query)}
      loading={query.isPending}
      SkeletonComponent={<EventCardSkeleton />}
      numSkeleton={10}
      EmptyComponent={
        <ListEmptyPlaceholder
          visual={<Header variants={['h1']}>👀</Header>}
          title="Nothing found here"
          titleVariants={['xl', 'center']}
          subtitle="It looks like there are no events matching your search in this area. Try exploring other locations!"
        />
      }
      ListFooterComponent={playlist && <EventPlaylistCuratedBy {...getCuratorDetails(playlist.curator)} />}
    />
  );
}

function EventPlaylistCuratedBy({ name, link, verified }: ReturnType<typeof getCuratorDetails>) {
  const { push } = useSafeRouter();
  return (
    <View style={styles.footer}>
      <Pressable role="link" onPress={() => push(link)} style={styles.credit}>
        <Paragraph variants="xs">{`Curated by ${name}`}</Paragraph>
        {verified && <VexoVerified width={10} />}
      </Pressable>
    </View>
  );
}

/** The cards of the last place stay until those of a new one have come. */
export const useGetEventPlaylist = (input: { slug: string; location: DiscoveryLocation }) =>
  useQuery(trpc.events.playlists.getEventPlaylist.queryOptions(input, { placeholderData: keepPreviousData }));

const styles = StyleSheet.create({
  list: { paddingTop: EXPANDED_HEADER_HEIGHT, paddingBottom: Spacing.S, paddingHorizontal: 12 },
  footer: { alignItems: 'center', marginTop: Spacing['4XL'], marginBottom: Spacing.XL },
  credit: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
});
