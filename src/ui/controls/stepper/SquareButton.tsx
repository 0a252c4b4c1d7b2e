import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';

interface Props {
  as: LucideIcon;
  'aria-label': string;
  size: number;
  iconSize: number;
  color: string;
  backgroundColor: string;
  disabled?: boolean;
  onPress: () => void;
}

/** One of the two buttons beside a quantity. */
export const SquareButton = ({ as: Glyph, size, iconSize, color, backgroundColor, ...pressable }: Props) => (
  <PressableScaled
    {...pressable}
    animatedViewProps={{ style: [styles.box, { width: size, height: size, backgroundColor }] }}
  >
    <Glyph size={iconSize} color={color} />
  </PressableScaled>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center', borderRadius: 6 } });
