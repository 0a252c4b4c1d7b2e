import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** A step's body, whose end scrolls clear of the floating buttons. */
export const ScrollViewComponent = ({
  buttonContainerHeight,
  children,
}: PropsWithChildren<{ buttonContainerHeight: number }>) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={[styles.content, { paddingBottom: buttonContainerHeight + Spacing['3XL'] }]}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: Spacing.L } });
