import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { X } from '@/ui/foundation/icons/glyphs';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header } from '@/ui/foundation/text/Header';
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

export const GuestlistHeader = ({ color, onClose }: { color: string; onClose: () => void }) => (
  <View className="w-full flex-row items-center justify-between px-4 pb-2">
    <Header role="heading" variants={['h3']} style={{ color }}>
      Guestlist
    </Header>
    <PressableScaled aria-label="Close" onPress={onClose} animatedViewProps={{ className: 'p-3' }}>
      <X size={20} color={color} />
    </PressableScaled>
  </View>
);

const styles = StyleSheet.create({
  corners: { borderTopLeftRadius: Sizing.L, borderTopRightRadius: Sizing.L },
  handle: { height: 30, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.grey },
});
