import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Sizing } from '@/ui/foundation/tokens/measures';

type FrameProps = { color: string; style?: StyleProp<ViewStyle> };

export const SheetBackground = ({ color, style }: FrameProps) => (
  <View style={[style, styles.corners, { backgroundColor: color }]} />
);

export const SheetHandle = ({ color }: FrameProps) => (
  <View style={[styles.handle, styles.corners, { backgroundColor: color }]}>
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  corners: { borderTopLeftRadius: Sizing.L, borderTopRightRadius: Sizing.L },
  handle: { height: 30, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.grey },
});
