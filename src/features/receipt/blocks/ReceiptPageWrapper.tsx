import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

type Props = PropsWithChildren<{ backgroundColor?: string }>;

export const ReceiptPageWrapper = ({ backgroundColor = GlobalColors.background, children }: Props) => (
  <View style={{ width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor }}>
    {children}
  </View>
);
