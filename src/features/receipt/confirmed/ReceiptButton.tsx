import { useWindowDimensions } from 'react-native';
import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = Omit<LegacyButtonProps, 'style' | 'textStyle'> & { textColor: string; backgroundColor?: string };

/** A pill on the page's colour. */
export function ReceiptButton({ textColor, backgroundColor = toRGBA(textColor, 0.1), ...button }: Props) {
  // Two of these buttons share one row with two round ones, which is tight on a narrow window.
  const paddingHorizontal = useWindowDimensions().width < 360 ? Spacing.S : Spacing.L;
  return (
    <LegacyButton
      {...button}
      style={{ ...pill, paddingHorizontal, backgroundColor }}
      textStyle={{ color: textColor }}
    />
  );
}

const pill = {
  minHeight: 44,
  paddingVertical: Spacing.M,
  borderWidth: 0,
  borderRadius: BorderRadius.MAX,
};
