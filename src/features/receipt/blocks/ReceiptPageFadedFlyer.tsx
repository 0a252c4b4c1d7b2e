import { LinearGradient } from 'expo-linear-gradient';
import { type DimensionValue, StyleSheet } from 'react-native';
import Animated, { LinearTransition, useReducedMotion } from 'react-native-reanimated';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { BorderRadius } from '@/ui/foundation/tokens/measures';
import { animations } from './animations';

interface Props {
  accentColor: string;
  flyer: string;
  flyerBlurHash?: string;
  height?: DimensionValue;
}

/** The flyer, whose lower part melts into the page. */
export const ReceiptPageFadedFlyer = ({ accentColor, flyer, flyerBlurHash, height = '55%' }: Props) => (
  <Animated.View
    entering={animations.flyer}
    layout={useReducedMotion() ? undefined : LinearTransition}
    style={[styles.flyer, { height }]}
  >
    <VexoImage.Background
      source={{ uri: flyer }}
      placeholder={flyerBlurHash}
      contentPosition="top center"
      accessible={false}
      style={styles.picture}
    >
      <LinearGradient
        colors={[toRGBA(accentColor, 0.2), accentColor]}
        locations={[0.4, 0.9]}
        style={StyleSheet.absoluteFill}
      />
    </VexoImage.Background>
  </Animated.View>
);

const styles = StyleSheet.create({
  flyer: {
    width: '100%',
    borderTopLeftRadius: BorderRadius.M,
    borderTopRightRadius: BorderRadius.M,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
});
