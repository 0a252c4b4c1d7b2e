import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useFetchEventTicketProgress } from '@/features/org-orders/useFetchEventTicketProgress';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { setOpacity } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';

const LEAST_PERCENT = 3;
const FILLING = { duration: 1100, easing: Easing.bezier(0.21, 0.89, 0.28, 1.05) };

/** How many of the event's tickets are in. */
export function TicketProgressBar({ eventId }: { eventId: string }) {
  const { data, error } = useFetchEventTicketProgress({ eventId });
  useEffect(() => {
    if (error) console.log('error', error);
  }, [error]);

  const total = data && data.scanned + data.notScanned;
  const percent = data && total ? (data.scanned / total) * 100 : 0;

  const width = useSharedValue(0);
  useEffect(() => width.set(withTiming(Math.max(percent, LEAST_PERCENT), FILLING)), [percent, width]);
  const filled = useAnimatedStyle(() => ({ width: `${width.get()}%` }));

  return (
    <View style={styles.block}>
      <View role="progressbar" aria-label="Tickets scanned" aria-valuenow={Math.round(percent)} style={styles.track}>
        <Animated.View style={[styles.fill, filled]}>
          <LinearGradient
            colors={[setOpacity(Colors.primary, 0.5), Colors.primary]}
            locations={[0.3, 1]}
            start={{ x: 0, y: 1 }}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
      <Paragraph variants={['xs', 'center']}>{`${data?.scanned ?? '-'}/${total ?? '-'} Tickets Scanned`}</Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.M },
  track: { height: Sizing.S, overflow: 'hidden', borderRadius: 2 * Sizing.M, backgroundColor: Colors.backgroundDark },
  fill: { height: '100%', overflow: 'hidden', borderRadius: 2 * Sizing.M },
});
