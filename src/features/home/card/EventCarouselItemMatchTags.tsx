import { StyleSheet, View } from 'react-native';
import type { EventSummary } from '@/features/event-feeds/EventSummary';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Badge } from '@/ui/foundation/press/Badge';
import { Text } from '@/ui/foundation/text/Text';

const MAX_ARTISTS = 3;
const TAG = 'h-6 rounded-lg border border-white/10 bg-white/5';

/** Why an event suits a person's Spotify taste. */
export function EventCarouselItemMatchTags({ spotifyMatch }: Pick<EventSummary, 'spotifyMatch'>) {
  if (!spotifyMatch) return null;
  const { type, label, artistImages } = spotifyMatch;

  if (type === 'genre') {
    const genres = new Set(label.split(',').flatMap((genre) => genre.trim().toLowerCase() || []));
    return (
      <View className="min-h-6 flex-row gap-2 overflow-hidden">
        {[...genres].map((genre) => (
          <Badge key={genre} variant="secondary" className={TAG}>
            {genre}
          </Badge>
        ))}
      </View>
    );
  }

  const names = label.split(', ').filter(Boolean);
  return (
    <View className="max-h-14 flex-row flex-wrap gap-2 overflow-hidden">
      {names.slice(0, MAX_ARTISTS).map((name, position) => (
        <ArtistChip key={name} name={name} image={artistImages?.[position]} />
      ))}
      {names.length > MAX_ARTISTS && (
        <Badge variant="secondary" className={TAG}>
          + more
        </Badge>
      )}
    </View>
  );
}

const ArtistChip = ({ name, image }: { name: string; image?: string }) => (
  <View className={`${TAG} max-w-full flex-row items-center gap-1.5 overflow-hidden pr-2`}>
    <View className="size-6 overflow-hidden rounded-lg bg-muted">
      {!!image && (
        <VexoImage
          source={{ uri: image }}
          contentFit="cover"
          transformOptions={{ width: 96 }}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
    <Text variant="xsmall" numberOfLines={1} className="shrink">
      {name}
    </Text>
  </View>
);
