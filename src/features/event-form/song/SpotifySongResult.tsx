import { StyleSheet, View } from 'react-native';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventSong } from '@/features/event-visuals/EventVisualsFormValues';
import { SpotifyLogo } from '@/ui/foundation/icons/brandGlyphs';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

interface CoverProps {
  source?: string;
  size?: number;
  borderRadius?: number;
}

export function FallbackAlbumCover({ source, size = 35, borderRadius = BorderRadius.XS }: CoverProps) {
  if (!source) return <SpotifyLogo size={size} color={GlobalColors.spotify} />;
  return (
    <VexoImage
      source={{ uri: source }}
      transformOptions={{ width: 120 }}
      style={{ width: size, height: size, borderRadius }}
    />
  );
}

export function SpotifySongResult({ song, onSelect }: { song: EventSong; onSelect: (song: EventSong) => void }) {
  const color = useEventVisualsContext().palette.invertedTextColor;
  return (
    <Pressable role="button" onPress={() => onSelect(song)} style={styles.row}>
      <FallbackAlbumCover source={song.albumCover} />
      <View style={styles.texts}>
        <Paragraph variants={['medium', 'bold']} numberOfLines={1} style={{ color }}>
          {song.name}
        </Paragraph>
        <Paragraph variants="small" numberOfLines={1} style={{ color }}>
          {song.artist}
        </Paragraph>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingHorizontal: Spacing.M },
  texts: { flex: 1 },
});
