import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const FormWrapper = ({ children }: PropsWithChildren) => <View style={styles.form}>{children}</View>;

const styles = StyleSheet.create({ form: { flexGrow: 1, gap: Spacing.M } });
