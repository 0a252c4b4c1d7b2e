import { HeaderFonts } from '../text/headerStyles';
import { BorderRadius, normalize, Spacing } from '../tokens/measures';
import { LegacyButton, type LegacyButtonProps } from './LegacyButton';

const box = { borderRadius: BorderRadius.S, paddingVertical: normalize(8), paddingHorizontal: Spacing.M };
const label = { fontFamily: HeaderFonts.regular, fontSize: normalize(12) };

/** `LegacyButton` in its compact form. */
export const TemporarySmallButton = ({ style, textStyle, ...button }: LegacyButtonProps) => (
  <LegacyButton {...button} style={[box, style]} textStyle={[label, textStyle]} />
);
