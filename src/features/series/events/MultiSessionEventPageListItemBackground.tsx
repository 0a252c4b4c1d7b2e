import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GlobalColors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ index?: number; style?: StyleProp<ViewStyle> }>;

/** What the parts of the list stand on. The first of them begins it with round corners. */
export function MultiSessionEventPageListItemBackground({ index = 0, style, children }: Props) {
  const radius = index === 0 ? BorderRadius.M : 0;
  return (
    <View
      style={[
        {
          paddingVertical: Spacing.M,
          paddingHorizontal: Spacing.L,
          borderTopLeftRadius: radius,
          borderTopRightRadius: radius,
          backgroundColor: GlobalColors.background,
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}
