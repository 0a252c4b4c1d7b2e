import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';

type Props = PropsWithChildren<{ onPress?: () => void; style?: StyleProp<ViewStyle> }>;

export const AnalyticsCard = ({ onPress, style, children }: Props) => (
  <Pressable
    role={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  card: { padding: Spacing.XL, gap: Spacing.S, borderRadius: BorderRadius.M, backgroundColor: Colors.backgroundDarker },
  pressed: { opacity: 0.5 },
});
