import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Header } from '@/ui/foundation/text/Header';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, normalize, Spacing } from '@/ui/foundation/tokens/measures';

export const DefaultCardStyles: ViewStyle = {
  width: '100%',
  minHeight: normalize(100),
  gap: Spacing.S,
  paddingTop: Spacing.XL,
  paddingHorizontal: Spacing.L,
  paddingBottom: Spacing.XXL,
  borderRadius: BorderRadius.L,
};

export const CardShadow: ViewStyle = {
  borderRadius: BorderRadius.L,
  backgroundColor: Colors.opacityFull,
  boxShadow: `${Spacing.S}px ${Spacing.S}px 13.16px ${toRGBA(Colors.opacityFull, 0.81)}`,
};

export const LegacyCard = ({ title, children }: PropsWithChildren<{ title?: string }>) => (
  <View style={CardShadow}>
    <LinearGradient colors={Colors.backGroundGradient} start={[0, 0]} end={[1, 1]} style={DefaultCardStyles}>
      {!!title && <Header variants={['h4']}>{title}</Header>}
      {children}
    </LinearGradient>
  </View>
);
