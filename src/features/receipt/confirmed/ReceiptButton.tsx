import { LegacyButton, type LegacyButtonProps } from '@/ui/foundation/press/LegacyButton';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = Omit<LegacyButtonProps, 'style' | 'textStyle'> & { textColor: string; backgroundColor?: string };

/** A pill on the page's colour. */
export const ReceiptButton = ({ textColor, backgroundColor = toRGBA(textColor, 0.1), ...button }: Props) => (
  <LegacyButton
    {...button}
    pressableStyle={{ flexShrink: 1 }}
    style={{ ...pill, backgroundColor }}
    textStyle={{ color: textColor }}
  />
);

const pill = {
  minHeight: 44,
  paddingVertical: Spacing.M,
  paddingHorizontal: Spacing.L,
  borderWidth: 0,
  borderRadius: BorderRadius.MAX,
};
