import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { VexoLoader } from '@/ui/foundation/loading/VexoLoader';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { animations } from '../blocks/animations';
import { ConfirmationBanner } from '../blocks/ConfirmationBanner';

/** After this long, people may want to do something else. */
const LONG_MS = 15_000;

export function SecuringOrder({ onClose }: { onClose: () => void }) {
  const [isTakingLong, setIsTakingLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTakingLong(true), LONG_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Animated.View exiting={animations.waiting} style={styles.page}>
      <ConfirmationBanner title="SECURING ORDER" textColor={Colors.white} />
      <VexoLoader />
      {isTakingLong && (
        <Animated.View entering={FadeIn} style={styles.way}>
          <Paragraph variants={['center', 'xs', 'grey']}>
            This is taking longer than usual. Please don't buy again: your order appears with your tickets as soon as it
            is ready.
          </Paragraph>
          <CircleButton type="x" size={44} onPress={onClose} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  way: { position: 'absolute', bottom: 70, alignItems: 'center', gap: Spacing.XL, paddingHorizontal: Spacing['4XL'] },
});
