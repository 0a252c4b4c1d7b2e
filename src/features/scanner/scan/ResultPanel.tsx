import { useHeaderHeight } from 'expo-router/react-navigation';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VEXOBlurView } from '@/ui/foundation/tokens/BlurView';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Covers the stopped camera with what a code or a tag has brought up. */
export function ResultPanel({ children }: PropsWithChildren) {
  const { top, bottom } = useSafeAreaInsets();
  const paddingTop = Math.max(useHeaderHeight(), top);
  return (
    <VEXOBlurView tint="dark" style={[styles.panel, { paddingTop, paddingBottom: bottom + Spacing.XL }]}>
      {children}
    </VEXOBlurView>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1, paddingHorizontal: Spacing.XL } });
