import { getFormat, luminance } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import type { BuyerView } from './useReceipt';

export type ReceiptColors = ReturnType<typeof getReceiptColors>;

const isColor = (text?: string | null): text is string => !!text && !!getFormat(text);

/** Organizers and old events bring texts that are no colour, such as "none". */
const getPageColor = ({ flyerPalette, accentColor }: Pick<BuyerView['eventInfo'], 'flyerPalette' | 'accentColor'>) =>
  [flyerPalette?.vibrant, accentColor].find(isColor) ?? Colors.palettes.brand[900];

/** The page takes the colour of the event's flyer. */
export function getReceiptColors(eventInfo: Parameters<typeof getPageColor>[0]) {
  const accentColor = getPageColor(eventInfo);
  const isDark = luminance(accentColor, false) < 50;
  return {
    accentColor,
    isDark,
    textColor: isDark ? Colors.white : Colors.black,
    primaryButtonTextColor: isDark ? Colors.backgroundDarker : Colors.white,
    primaryButtonBackgroundColor: isDark ? Colors.white : Colors.backgroundDarker,
  };
}
