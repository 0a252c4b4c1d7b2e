import { StyleSheet, View } from 'react-native';
import type { FeaturedEventPlaylist } from '@/features/event-feeds/useGetFeaturedEventPlaylists';
import { SNAPS_TO_CENTRE } from '@/platform/input/snapToCentre';
import { Skeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { THEME } from '@/ui/foundation/tokens/theme';
import { FEED_WIDTH } from '../feed/measures';
import { VexoSelectsWordmark } from './VexoSelectsWordmark';

export const CAROUSEL_ITEM_WIDTH = 0.85 * FEED_WIDTH;
export const CAROUSEL_ITEM_HEIGHT = CAROUSEL_ITEM_WIDTH;

interface Props {
  playlist: FeaturedEventPlaylist;
  onPress: (playlist: FeaturedEventPlaylist) => void;
  isInView: boolean;
  index: number;
  totalItems: number;
}

/** A playlist's cover. The one in view has a frame that runs down into the panel below. */
export function EventPlaylistItem({ playlist, onPress, isInView, index, totalItems }: Props) {
  const cover = playlist.thumbnailImage || playlist.backgroundImage || playlist.mobileBackgroundImage;
  const corners = { borderTopLeftRadius: index === 0 ? 6 : 0, borderTopRightRadius: index === totalItems - 1 ? 6 : 0 };
  return (
    <Pressable
      role="link"
      aria-label={playlist.title}
      onPress={() => onPress(playlist)}
      className="active:opacity-80"
      style={SNAPS_TO_CENTRE}
    >
      <View style={[styles.square, styles.cover, corners]}>
        {cover ? (
          <VexoImage
            source={{ uri: cover }}
            recyclingKey={cover}
            contentFit="cover"
            transformOptions={{ width: 900 }}
            style={styles.square}
          />
        ) : (
          <VexoSelectsWordmark scale={2} />
        )}
        {isInView && <View style={[styles.frame, corners]} />}
      </View>
    </Pressable>
  );
}

EventPlaylistItem.Skeleton = function EventPlaylistItemSkeleton() {
  return <Skeleton className="rounded-none" style={styles.square} />;
};

const styles = StyleSheet.create({
  square: { width: CAROUSEL_ITEM_WIDTH, height: CAROUSEL_ITEM_HEIGHT },
  cover: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: THEME.dark.card },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 1, borderBottomWidth: 0, borderColor: Colors.white },
});
