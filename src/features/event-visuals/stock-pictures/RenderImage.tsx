import { Camera } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { RouterOutputs } from '@/services/api/trpc';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

export type StockPicture = RouterOutputs['utils']['searchImages']['images'][number];

/** A stock picture with the person to credit. */
export const RenderImage = ({ image: { image, photographer } }: { image: StockPicture }) => (
  <Animated.View entering={FadeIn} style={styles.tile}>
    <VexoImage source={{ uri: image }} recyclingKey={image} style={styles.picture} />
    <View style={styles.credit}>
      <Camera size={14} color={Colors.white} />
      <Paragraph variants="small" numberOfLines={1} style={{ flexShrink: 1 }}>
        {photographer}
      </Paragraph>
    </View>
  </Animated.View>
);

RenderImage.Skeleton = () => (
  <View style={styles.tile}>
    <LegacySkeleton borderRadius={10} />
  </View>
);

const styles = StyleSheet.create({
  tile: { aspectRatio: 1, padding: Spacing.XXS },
  picture: { flex: 1, borderRadius: BorderRadius.XS },
  credit: {
    position: 'absolute',
    left: Spacing.S,
    bottom: Spacing.S,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.XS,
    borderRadius: BorderRadius.XS,
    backgroundColor: Colors.opacityHalf,
  },
});
