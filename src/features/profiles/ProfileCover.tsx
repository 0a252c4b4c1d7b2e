import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { PixelRatio, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Colors, Gradients } from '@/ui/foundation/tokens/colors';

const SHADE = [Colors.opacityHalf, Colors.opacityZero, Colors.black] as const;
const WITHOUT_PICTURE = [Gradients.backgroundLightPurple[0], Gradients.backgroundLightPurple[1], Colors.black] as const;

/** The picture at the top of a profile, which darkens towards its foot. */
export function ProfileCover({
  uri,
  style,
  children,
}: PropsWithChildren<{ uri: string; style: StyleProp<ViewStyle> }>) {
  const { width } = useDimensions();
  return (
    <VexoImage.Background
      source={{ uri }}
      transformOptions={{ width: PixelRatio.getPixelSizeForLayoutSize(width) }}
      contentFit="cover"
      style={style}
    >
      <LinearGradient colors={uri ? SHADE : WITHOUT_PICTURE} locations={[0, 0.3, 1]} style={StyleSheet.absoluteFill} />
      {children}
    </VexoImage.Background>
  );
}
