import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { OrderCardCutouts } from './card/OrderCardCutouts';

interface Props {
  imageUrl: string;
  imageBlurHash?: string;
  vibrantOrAccentColor: string;
  /** The colour of what lies behind the card. */
  cutoutColor?: string;
  grayscale?: boolean;
  /** The height of a card that is lower than wide: its texts reach further into it. */
  height?: number;
}

/** How far the two lines of text at the top reach down. */
const TEXT_HEIGHT = 44;

/** A flyer that turns into one colour where texts stand on it. */
export function VexoOrderLikeCardBackground({
  imageUrl,
  imageBlurHash,
  vibrantOrAccentColor,
  cutoutColor,
  grayscale,
  height = Infinity,
}: Props) {
  const tint = (opacity: number) => toRGBA(vibrantOrAccentColor, opacity);
  return (
    <>
      <VexoImage
        source={{ uri: imageUrl }}
        placeholder={imageBlurHash}
        recyclingKey={imageUrl}
        transformOptions={grayscale ? { saturation: 0 } : undefined}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[tint(0.8), tint(0.8), tint(0), tint(0.7)]}
        locations={[0, TEXT_HEIGHT / height, 0.5, 1]}
        style={StyleSheet.absoluteFill}
      />
      {cutoutColor && <OrderCardCutouts color={cutoutColor} top="25%" />}
    </>
  );
}
