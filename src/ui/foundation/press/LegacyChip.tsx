import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { HeaderFonts } from '../text/headerStyles';
import { Colors } from '../tokens/colors';
import { BorderRadius, Spacing } from '../tokens/measures';
import { TemporarySmallButton } from './TemporarySmallButton';

interface LegacyChipProps {
  title: string;
  active?: boolean;
  /** Wins over `active`. */
  textColor?: string;
  onPress?: (event: GestureResponderEvent) => void;
  wrapperStyles?: StyleProp<ViewStyle>;
  paragraphStyles?: StyleProp<TextStyle>;
}

const box = {
  borderColor: Colors.palettes.brand[700],
  borderRadius: BorderRadius.MAX,
  paddingHorizontal: Spacing.XL,
  paddingVertical: 10,
};

/** The filter chip of the style-object family. */
export const LegacyChip = ({
  title,
  active = false,
  textColor = active ? Colors.white : Colors.grey,
  onPress,
  wrapperStyles,
  paragraphStyles,
}: LegacyChipProps) => (
  <TemporarySmallButton
    variant="outline"
    withHaptic
    aria-selected={active || undefined}
    onPress={onPress}
    style={[box, wrapperStyles]}
    textStyle={[{ color: textColor, fontFamily: HeaderFonts.regular }, paragraphStyles]}
  >
    {title}
  </TemporarySmallButton>
);
