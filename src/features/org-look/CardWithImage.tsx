import type { PropsWithChildren } from 'react';
import { type DimensionValue, StyleSheet, View, type ViewProps } from 'react-native';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { VexoImage, type VexoImageProps } from '@/ui/foundation/media/VexoImage';
import { VEXOBlurView } from '@/ui/foundation/tokens/BlurView';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { CARD_RADIUS, CardImage, type CardImageProps } from './CardImage';

interface Props extends PropsWithChildren, CardImageProps, Pick<ViewProps, 'onLayout'>, Pick<VexoImageProps, 'onLoad'> {
  blurHash?: string;
  cardHeight?: DimensionValue;
  cardWidth?: DimensionValue;
  backgroundColor?: string;
}

/** A picture and what is said about it, on a blurred copy of the picture. */
export function CardWithImage({
  children,
  blurHash,
  cardHeight,
  cardWidth,
  backgroundColor = Colors.opacityHalf,
  onLoad,
  onLayout,
  ...picture
}: Props) {
  const { isAndroid } = usePlatform();
  return (
    <View onLayout={onLayout} style={styles.frame}>
      <VexoImage.Background
        source={{ uri: picture.image }}
        recyclingKey={picture.image}
        placeholder={blurHash}
        useBlurHashOnly={isAndroid}
        contentFit="cover"
        onLoad={onLoad}
        style={{ height: cardHeight, width: cardWidth }}
      >
        <VEXOBlurView tint="dark" intensity={40} style={styles.blur} />
        <View style={[styles.panel, { backgroundColor }]}>
          <CardImage {...picture} />
          <View style={styles.content}>{children}</View>
        </View>
      </VexoImage.Background>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: CARD_RADIUS, overflow: 'hidden' },
  // A browser doesn't cut a blur to the corners of the frame around it.
  blur: { ...StyleSheet.absoluteFill, borderRadius: CARD_RADIUS },
  panel: { flexGrow: 1, alignItems: 'center', gap: Spacing.L, padding: Spacing.L },
  content: { width: '100%', gap: Spacing.L },
});
