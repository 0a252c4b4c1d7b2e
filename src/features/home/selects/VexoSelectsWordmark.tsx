import { View } from 'react-native';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';

/** 70 by 16, in white. */
export const VexoSelectsWordmark = ({ scale = 1 }: { scale?: number }) => (
  <View
    role="img"
    aria-label="Vexo Selects"
    className="h-4 min-w-[70px] flex-row items-center justify-center gap-1"
    style={{ transform: [{ scale }] }}
  >
    <VexoLogo size={20} color={Colors.white} />
    <Text allowFontScaling={false} className="font-display-medium text-sm text-white leading-4 tracking-tight">
      selects
    </Text>
  </View>
);
