import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

type Props = PropsWithChildren<{ backgroundColor?: string; style?: StyleProp<ViewStyle> }>;

export const ReceiptPageWrapper = ({ backgroundColor = GlobalColors.background, style, children }: Props) => (
  <View
    style={[
      { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
      style,
      { backgroundColor },
    ]}
  >
    {children}
  </View>
);
