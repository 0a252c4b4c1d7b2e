import { StyleSheet, View } from 'react-native';
import { VexoImage, type VexoImageProps } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { MediaItem } from './media';

interface Props extends Pick<VexoImageProps, 'cachePolicy' | 'onLoad'> {
  item: MediaItem;
  position: number;
  showsGifs: boolean;
}

export function MediaCell({ item: { type, uri, blurhash }, position, showsGifs, ...image }: Props) {
  const isGif = type === 'gif';
  return (
    <View style={styles.cell}>
      {isGif && !showsGifs ? (
        <View style={[styles.square, styles.off]}>
          <Paragraph variants={['small', 'grey']}>GIF OFF</Paragraph>
        </View>
      ) : (
        <VexoImage {...image} source={{ uri }} placeholder={blurhash} contentFit="cover" style={styles.square} />
      )}
      <Paragraph variants={['xs', 'center']} style={{ color: isGif ? Colors.warning : Colors.green }}>
        {`${isGif ? 'GIF' : 'IMG'} ${position}`}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: '50%', padding: Spacing.XS, gap: Spacing.XS },
  square: { width: '100%', aspectRatio: 1 },
  off: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.backgroundMedium },
});
