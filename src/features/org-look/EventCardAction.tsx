import { ChevronRight, type LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { IconSizing, Spacing } from '@/ui/foundation/tokens/measures';

/** Says what a press on its card does. It stands at the right end of its line. */
export const EventCardAction = ({ text = 'Manage', Icon = ChevronRight }: { text?: string; Icon?: LucideIcon }) => (
  <View style={styles.row}>
    <Paragraph variants="whiteWithOpacity">{text}</Paragraph>
    <Icon size={IconSizing.M} color={toRGBA(Colors.white, 0.6)} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, marginLeft: 'auto' },
});
