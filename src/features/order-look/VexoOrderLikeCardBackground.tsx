import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { OrderCardCutouts } from './card/OrderCardCutouts';

interface Props {
  imageUrl: string;
  imageBlurHash?: string;
  vibrantOrAccentColor: string;
  /** Of what lies behind the card. */
  cutoutColor?: string;
  grayscale?: boolean;
}

/** A flyer that turns into one colour where texts stand on it. */
export const VexoOrderLikeCardBackground = ({
  imageUrl,
  imageBlurHash,
  vibrantOrAccentColor,
  cutoutColor,
  grayscale,
}: Props) => (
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
      colors={[toRGBA(vibrantOrAccentColor, 0.8), toRGBA(vibrantOrAccentColor, 0), toRGBA(vibrantOrAccentColor, 0.7)]}
      locations={[0, 0.5, 1]}
      style={StyleSheet.absoluteFill}
    />
    {cutoutColor && <OrderCardCutouts color={cutoutColor} top="25%" />}
  </>
);
