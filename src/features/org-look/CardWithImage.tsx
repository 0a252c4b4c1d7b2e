import type { PropsWithChildren } from 'react';
import { type DimensionValue, type PressableProps, StyleSheet, View, type ViewProps } from 'react-native';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { VexoImage, type VexoImageProps } from '@/ui/foundation/media/VexoImage';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { normalize, Spacing } from '@/ui/foundation/tokens/measures';

interface Props extends PropsWithChildren, CardImageProps, Pick<ViewProps, 'onLayout'>, Pick<VexoImageProps, 'onLoad'> {
  blurHash?: string;
  cardHeight?: DimensionValue;
  cardWidth?: DimensionValue;
  backgroundColor?: string;
  /** A press on the picture, for fingers alone: the children hold a button that does the same. */
  pressOnImage?: PressableProps;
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
  pressOnImage,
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
        imageStyle={styles.ground}
        style={{ height: cardHeight, width: cardWidth }}
      >
        <VEXOBlurView tint="dark" intensity={40} style={styles.blur} />
        <View style={[styles.panel, { backgroundColor }]}>
          <Pressable {...pressOnImage} aria-hidden tabIndex={-1} style={styles.picture}>
            <CardImage {...picture} />
          </Pressable>
          <View style={styles.content}>{children}</View>
        </View>
      </VexoImage.Background>
    </View>
  );
}

export const CARD_RADIUS = 12;
export const EVENT_IMAGE_HEIGHT = normalize(250);

type CardImageProps = { image?: string; imageHeight?: DimensionValue; imageWidth?: DimensionValue };

export const CardImage = ({ image, imageHeight = '100%', imageWidth = '100%' }: CardImageProps) => (
  <VexoImage
    source={{ uri: image }}
    recyclingKey={image}
    contentFit="cover"
    style={{ height: imageHeight, width: imageWidth, borderRadius: CARD_RADIUS, overflow: 'hidden' }}
  />
);

const styles = StyleSheet.create({
  frame: { borderRadius: CARD_RADIUS, overflow: 'hidden' },
  // The ground is rounder than what lies over it, or it would shine past the edge as a hairline.
  ground: { borderRadius: CARD_RADIUS + 4, overflow: 'hidden' },
  // A browser doesn't cut a blur to the corners of the frame around it.
  blur: { ...StyleSheet.absoluteFill, borderRadius: CARD_RADIUS + 2 },
  panel: { flexGrow: 1, alignItems: 'center', gap: Spacing.L, padding: Spacing.L },
  picture: { width: '100%' },
  content: { width: '100%', gap: Spacing.L },
});
