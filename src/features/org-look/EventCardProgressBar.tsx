import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** `value` is a fraction: 1 fills the bar. */
export function EventCardProgressBar({ value, 'aria-label': label }: { value: number; 'aria-label'?: string }) {
  const shown = useSharedValue(value);
  useEffect(() => shown.set(withTiming(value, { duration: 100 })), [shown, value]);
  const filled = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));

  return (
    <View role="progressbar" aria-label={label} aria-valuenow={Math.round(value * 100)} style={styles.track}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
}

type Props = { totalTickets: number; scannedTickets: number };

export const EventTicketsScannedProgressBar = ({ totalTickets, scannedTickets }: Props) => (
  <View style={styles.row}>
    <Paragraph variants="whiteWithOpacity">Scanned</Paragraph>
    <View style={styles.bar}>
      <EventCardProgressBar
        value={totalTickets && scannedTickets / totalTickets}
        aria-label={`${scannedTickets} of ${totalTickets} scanned`}
      />
    </View>
    <Paragraph variants="whiteWithOpacity">{totalTickets}</Paragraph>
  </View>
);

const styles = StyleSheet.create({
  track: { height: 7, width: '100%', borderRadius: 10, overflow: 'hidden', backgroundColor: toRGBA(Colors.white, 0.2) },
  fill: { height: '100%', borderRadius: 10, backgroundColor: toRGBA(Colors.white, 0.7) },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L },
  bar: { flex: 1 },
});
