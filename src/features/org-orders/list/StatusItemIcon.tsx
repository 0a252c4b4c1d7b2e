import { StyleSheet, View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { normalize, Sizing, Spacing } from '@/ui/foundation/tokens/measures';

const large = { width: normalize(40), height: normalize(40) };

const DefaultIconStyles = { width: Sizing.L, height: Sizing.L, overflow: 'hidden' } as const;
const IconStyles = { large, xl: large, circle: { ...large, borderRadius: 100 }, margin: { margin: Spacing.S } };
export type IconVariant = keyof typeof IconStyles;

export function StatusItemIcon({ icon, variants = [] }: { icon: string; variants?: IconVariant[] }) {
  const style = StyleSheet.flatten([DefaultIconStyles, ...variants.map((name) => IconStyles[name])]);
  return icon.includes('.svg') ? (
    <View style={style}>
      <SvgUri uri={icon} width="100%" height="100%" />
    </View>
  ) : (
    <VexoImage source={{ uri: icon }} recyclingKey={icon} transformOptions={{ width: 160 }} style={style} />
  );
}
