import type { DimensionValue } from 'react-native';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { normalize } from '@/ui/foundation/tokens/measures';

export const CARD_RADIUS = 12;
export const EVENT_IMAGE_HEIGHT = normalize(250);

export type CardImageProps = { image?: string; imageHeight?: DimensionValue; imageWidth?: DimensionValue };

export const CardImage = ({ image, imageHeight = '100%', imageWidth = '100%' }: CardImageProps) => (
  <VexoImage
    source={{ uri: image }}
    recyclingKey={image}
    contentFit="cover"
    style={{ height: imageHeight, width: imageWidth, borderRadius: CARD_RADIUS, overflow: 'hidden' }}
  />
);
