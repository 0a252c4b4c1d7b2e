import qrcode from 'qrcode-generator';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { Colors } from '@/ui/foundation/tokens/colors';

interface Props {
  /** Without it the code's place stays empty. */
  data?: string;
  /** The quiet margin on every side. */
  padding?: number;
  /** The side of one module. */
  pieceSize?: number;
  /** Smaller modules keep a long code within this width. */
  maxSize?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  showLogo?: boolean;
}

const LOGO_SIZE = 47; // with its padding and border
/** In parts of the code's width. Scanners can't restore much more of a code than this hides. */
const LARGEST_LOGO = 0.18;

/** Draws every code of the app. */
export function VexoQRCode({
  data,
  padding = 10,
  pieceSize = 5,
  maxSize = Number.POSITIVE_INFINITY,
  color = Colors.black,
  style,
  showLogo = false,
}: Props) {
  const frame = StyleSheet.flatten<ViewStyle>([styles.frame, style]);
  if (!data) return <View style={frame} />;

  const { path, modules } = drawCode(data);
  const size = Math.min(modules * pieceSize, maxSize - 2 * padding);
  const logoScale = Math.min(1, (LARGEST_LOGO * size) / LOGO_SIZE);
  return (
    <View role="img" aria-label="QR code" accessible style={styles.center}>
      <View style={[frame, { padding }]}>
        <Svg width={size} height={size} viewBox={`0 0 ${modules} ${modules}`}>
          <Path d={path} fill={color} />
        </Svg>
      </View>
      {showLogo && (
        <View
          aria-hidden
          style={[
            styles.logo,
            { borderColor: color, backgroundColor: frameColor(style), transform: [{ scale: logoScale }] },
          ]}
        >
          <VexoLogo size={25} height={25} color={color} />
        </View>
      )}
    </View>
  );
}

const frameColor = (style: StyleProp<ViewStyle>) => StyleSheet.flatten(style)?.backgroundColor;

/** The dark modules as one shape, a module being one unit wide. */
export function drawCode(data: string) {
  // Error correction of level M keeps the code readable with the logo over its centre.
  const code = qrcode(0, 'M');
  code.addData(data);
  code.make();
  const modules = code.getModuleCount();
  const sides = Array.from({ length: modules }, (_, index) => index);
  const path = sides.flatMap((y) => sides.filter((x) => code.isDark(y, x)).map((x) => `M${x} ${y}h1v1h-1z`)).join('');
  return { path, modules };
}

interface CodeOnFlyerProps {
  /** Without it the square stays empty. */
  data?: string;
  accentColor: string;
  textColor: string;
}

/** Many scanners can't read light modules on a dark ground, so a dark colour draws the modules. */
export function TintedCode({ data, accentColor, textColor }: CodeOnFlyerProps) {
  const [color, backgroundColor] = textColor === Colors.white ? [accentColor, textColor] : [textColor, accentColor];
  return <VexoQRCode data={data} color={color} style={{ backgroundColor }} showLogo />;
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  frame: {
    minWidth: 150,
    minHeight: 150,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.primary,
  },
  logo: { position: 'absolute', padding: 10, borderWidth: 1, borderStyle: 'dashed', borderRadius: 999 },
});
