import { Colors } from '@/ui/foundation/tokens/colors';
import { VexoQRCode } from './VexoQRCode';

interface Props {
  /** Without it the square stays empty. */
  data?: string;
  accentColor: string;
  textColor: string;
}

/** Many scanners can't read light modules on a dark ground, so a dark colour draws the modules. */
export function TintedCode({ data, accentColor, textColor }: Props) {
  const [color, backgroundColor] = textColor === Colors.white ? [accentColor, textColor] : [textColor, accentColor];
  return <VexoQRCode data={data} color={color} style={{ backgroundColor }} showLogo />;
}
