import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Holds what stands at the head of a list: a search bar, an order's owner. */
export const ListWrapper = ({ children }: PropsWithChildren) => <View style={styles.column}>{children}</View>;

const styles = StyleSheet.create({ column: { flex: 1, gap: Spacing.S, marginBottom: Spacing.S } });
